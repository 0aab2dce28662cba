/*
 * Checks the icon that stands for items, heroes, gold and gems, mostly on one instance that is
 * filled again and again. The constructor swaps the static asset loader for one fed from the
 * game's tables and creates that icon; Dispose puts the loader back. Tests fill the icon through
 * UpdateFrom or its sub-controls, wait for pictures where they matter, and compare the visible
 * parts or the state of single marks. Because the icon is reused within a test, leftovers from
 * earlier contents are a main thing they look for.
 */
using Quillmoor.Art.Bundles;

namespace Quillmoor.Tests.UI2Tests;

public sealed class StandardIconTests : GameScene
{
    private const int Sword = 111010, Rune = 211010, Wood = 500001;

    /// <summary>
    /// Static, so the bundles are built once although xUnit makes a new instance of the class for
    /// each test.
    /// </summary>
    private static readonly Dictionary<string, Bundle> Bundles =
        GameBundles.All(Path.Combine(Content.Folder, "tables")).ToDictionary(bundle => bundle.Name);

    /// <summary>
    /// A field initializer runs before the constructor body, so this holds the loader from before
    /// the swap.
    /// </summary>
    private readonly Func<string, Bundle?> builtIn = AssetResourceLoader.BuiltIn;
    private readonly StandardIconHandler icon;

    public StandardIconTests()
    {
        // A name without a bundle yields null instead of an exception.
        AssetResourceLoader.BuiltIn = Bundles.GetValueOrDefault;
        icon = StandardIconHandler.CreateIconObjectUnder(Table);
    }

    public override void Dispose()
    {
        // The loader is static and would otherwise stay swapped for tests that run later.
        AssetResourceLoader.BuiltIn = builtIn;
        base.Dispose();
    }

    /// <summary>
    /// The InstanceID is the index, so two items made from the same index share it. Initialize
    /// comes last, when level, grade and factor are set.
    /// </summary>
    private static ItemInstance Item(int index, int level = 0, ItemInnerGrade grade = ItemInnerGrade.Grade2)
    {
        ItemInstance item = Items.CreateVanillaItem(index, true)!;
        item.InstanceID = index;
        item.ReinforceLevel = level;
        item.InnerGrade = grade;
        item.MainValueFactor = 1;
        item.Initialize();
        return item;
    }

    /// <summary>
    /// Heroes made here share InstanceID 5, so a test with two of them can't tell them apart by
    /// that number.
    /// </summary>
    private static HeroData Hero(string name = "Bodo_01", int level = 7) =>
        new(Game.HeroSpec.FindByName(name)) { InstanceID = 5, CurrentLevel = level, IsHired = true };

    /// <summary>
    /// Joins the visible parts in the order Seen gives them, so expected strings fix that order
    /// too.
    /// </summary>
    private string Shown => string.Join(' ', Seen(icon.Owner));

    [Fact]
    public void AFingerHasTheWholePlaceOfASmallerIcon()
    {
        SceneObject row = Scene.Build(UiHeroCollectionRow.Build, Table);
        foreach (StandardIconHandler small in row.Find<StandardIconDefaultHolders>()!.Icons)
        {
            // Converts the touch area into the row's units. The icons stand at .9 of their size,
            // so a box of plain Size would be too small for a finger; it has to be larger by 1 /
            // .9 to come out at Size.
            Vector2 touch = small.Owner.Get<TouchBox>()!.Area.Size * small.Owner.WorldScale.X / row.WorldScale.X;
            Assert.Equal((.9f, StandardIconHandler.Size), (small.Owner.Parent!.LocalScale.X, MathF.Round(touch.X)));
        }
    }

    /// <summary>One icon shows everything in turn, so that whatever is left over from before is seen.</summary>
    [Fact]
    public void AnIconShowsWhatItGotLastAndNothingElse()
    {
        const string Grade1 = "ui_icon_rarity_grade1_bg", Frame1 = "ui_icon_rarity_grade1_frame", Star = "ui_icon_rarity_grade1";
        // Shared by two rows of the table. The first shows its 7, the later one doesn't, since the
        // show type has been changed in between; the rows can't be reordered freely.
        ItemInstance wood = Item(Wood);
        wood.SetStackCount(7);
        (Action Show, string Seen, HandlerType Kind)[] all =
        [
            (() => icon.UpdateFrom(Item(Sword, 3), false), $"{Grade1} (breadknife) {Frame1} +3 {Star} ui_img_grade_c", HandlerType.Equipment),
            (() => icon.UpdateFrom(Item(Sword, 3), true), $"{Grade1} (breadknife) {Frame1} {Star} ui_img_grade_c", HandlerType.Equipment),
            (() => icon.UpdateFrom(Item(Rune), false), $"{Grade1} rune_stone_slate rune_sword {Frame1} {Star} ui_img_grade_c", HandlerType.Equipment),
            (() => icon.UpdateFrom(wood, false), $"{Grade1} (log) {Frame1} 7 {Star}", HandlerType.Consumable),
            (() => icon.UpdateFrom(Hero(), false), $"{Grade1} (Bodo_01) {Frame1} ui_img_classicon_dealer Lv7 {Star}", HandlerType.Hero),
            (() => icon.UpdateFrom(Hero(), true), $"{Grade1} (Bodo_01) {Frame1} ui_img_classicon_dealer {Star}", HandlerType.Hero),
            (() => icon.UpdateFrom(Hero("Bodo_02"), true), $"{Grade1} (Bodo_02) {Frame1} ui_img_classicon_dealer {Star} medal 2", HandlerType.Hero),
            (() => icon.UpdateFrom(Hero("Slime_01"), false), $"{Grade1} (Slime_01) {Frame1} Lv7", HandlerType.Hero),
            (() => icon.OtherItemIconControl.UpdateFromGold(12345), $"{Grade1} coinicon {Frame1} 12,345", HandlerType.Gold),
            (() => icon.OtherItemIconControl.ChangeShowType(ItemCountShowLocationType.Normal), "12,345", HandlerType.Gold),
            (() => icon.OtherItemIconControl.UpdateFromGemAsReward(), $"{Grade1} jewelicon {Frame1}", HandlerType.Gem),
            (() => icon.OtherItemIconControl.UpdateFromTextureName("ui_countryflag_br"), $"{Grade1} (ui_countryflag_br) {Frame1}", HandlerType.Other),
            (() => icon.UpdateFrom(wood, false), $"{Grade1} (log) {Frame1} {Star}", HandlerType.Consumable),
            (() => icon.UpdateFrom((ItemInstance?)null, false), "", HandlerType.Consumable),
            (() => icon.UpdateFrom((HeroData?)null, false), "ui_img_itemslot", HandlerType.Hero),
            (() => icon.EquipmentIconControl.SetEmptyEquipmentBackground(ItemSlotType.Armor), "ui_img_itemslot_armor", HandlerType.Hero),
        ];
        // The actions run here, one after the other on the same icon, not when the table is built.
        // A null item or an empty slot leaves the kind as it was, while a null hero turns
        // Consumable into Hero.
        foreach ((Action show, string seen, HandlerType kind) in all)
        {
            show();
            AwaitPictures();
            // After the change of show type only the amount is looked for, whatever else is
            // visible.
            if (seen == "12,345") Assert.Contains(seen, Seen(icon.Owner));
            else Assert.Equal(seen, Shown);
            Assert.Equal(kind, icon.IconType);
        }
    }

    [Fact]
    public void APictureThatComesTooLateLeavesTheIconAlone()
    {
        // Three fillings without a frame between them leave earlier pictures still to come. Only
        // the log may appear, and the hero's face must not be set behind it.
        icon.UpdateFrom(Hero(), false);
        icon.UpdateFrom(Item(Sword), false);
        icon.UpdateFrom(Item(Wood), false);
        AwaitPictures();
        Assert.Equal(["(log)"], Seen(icon.Owner).Where(part => part.StartsWith('(')));
        Assert.Null(icon.HeroIconControl.MainFaceIconTexture.Texture);
    }

    [Fact]
    public void TheFinestGearGleamsUntilTheIconShowsSomethingElse()
    {
        icon.UpdateFrom(Item(Sword, grade: ItemInnerGrade.Grade6), false);
        Frames(20);
        Assert.Equal((true, "ui_img_grade_sr"), (icon.Prism.Contents.ActiveInTree, icon.EquipmentIconControl.ItemInnerGradeSprite.SpriteName));
        float moved = icon.Prism.PrismTexture.Part.Y;
        Assert.InRange(moved, -.5f, 0);
        // Switching the owner off and on must not stop the gleam for good: after 20 more frames
        // the picture part has to stand elsewhere.
        icon.Owner.Active = false;
        icon.Owner.Active = true;
        Frames(20);
        Assert.NotEqual(moved, icon.Prism.PrismTexture.Part.Y);
        icon.UpdateFrom(Item(Wood), false);
        Assert.False(icon.Prism.Contents.ActiveInTree);
    }

    [Fact]
    public void AnIconThatIsFilledBeforeItWakesKeepsItsContents()
    {
        // The parent is inactive before the icon is created, so the icon wakes only once it has
        // been filled. Waking must not reset it, or the +3 would be gone.
        SceneObject sleeping = new("Sleeping", Table) { Active = false };
        StandardIconHandler late = StandardIconHandler.CreateIconObjectUnder(sleeping);
        late.UpdateFrom(Item(Sword, 3), false);
        sleeping.Active = true;
        Assert.Contains("+3", Seen(late.Owner));
    }

    [Fact]
    public void ATapReachesItsHandlerOnceAndTakesTheNewMark()
    {
        List<bool> taps = [];
        icon.SetClickHandler((_, isLong) => taps.Add(isLong));
        // The icon is still empty, so the tap must not reach the handler.
        Tap(icon.Owner);
        Assert.Empty(taps);

        ItemInstance sword = Item(Sword);
        icon.UpdateFrom(sword, false);
        icon.EquipmentIconControl.NewSprite.Active = true;
        // Puts the sword on the stored list of new items by way of its file, so that the tap has
        // both a visible mark and a stored entry to remove.
        File.WriteAllText(Path.Combine(Host.Current.DataFolder, "new_equip_0.dat"), $"[{sword.InstanceID}]");
        Game.PlayerData.LocalStorage.NewEquipmentStorage.Load();
        Assert.True(Game.PlayerData.LocalStorage.NewEquipmentStorage.Has(sword.InstanceID));
        Tap(icon.Owner);
        Assert.Equal([false], taps);
        Assert.False(icon.EquipmentIconControl.NewSprite.Active);
        Assert.False(Game.PlayerData.LocalStorage.NewEquipmentStorage.Has(sword.InstanceID));

        // A null handler turns clicks off, so the count stays at 1. Later a tap on an empty icon
        // does count, because SetClickableEvenWithNullData lifts the rule seen at the start.
        icon.SetClickHandler(null);
        Tap(icon.Owner);
        Assert.Equal((StandardIconClickHandler.NoClick, 1), (icon.ClickHandlerType, taps.Count));
        icon.SetClickHandler((_, isLong) => taps.Add(isLong));
        icon.SetClickableEvenWithNullData();
        icon.UpdateFrom((ItemInstance?)null, false);
        Tap(icon.Owner);
        Assert.Equal(2, taps.Count);
    }

    [Fact]
    public void AStateThatBarsTheThingOwnsTheColour()
    {
        int changes = 0;
        icon.ButtonColorStatusChanged += _ => changes++;
        icon.UpdateFrom(Item(Sword), false);
        icon.ItemStateLabelControl.SetInProgressState();
        // With the in-progress state set, the ordinary call changes nothing and raises no event.
        // The forced one gets through, and repeating it raises no second event.
        icon.SetButtonColorForUnactive();
        Assert.Equal((true, 0), (icon.IsButtonColorActive, changes));
        icon.SetButtonColorUnactiveInForce();
        icon.SetButtonColorUnactiveInForce();
        Assert.Equal((false, 1, "ui_icon_frame_normal_gray"), (icon.IsButtonColorActive, changes, icon.Fader.FrameSprite.SpriteName));

        int checks = 0;
        icon.CheckControl.CheckStatusChanged += _ => checks++;
        icon.CheckControl.SetChecked(true);
        icon.CheckControl.SetChecked(true);
        Assert.Equal((1, true), (checks, icon.CheckControl.OverlaySpriteCheck.Active));

        // Chosen things keep their colours, in whichever order that happens.
        Assert.False(icon.Fader.Fader.Active);
        // Forcing the unactive colour on a checked icon keeps the fader off, but the state is
        // remembered: removing the check brings the fader back without another call.
        icon.SetButtonColorUnactiveInForce();
        Assert.False(icon.Fader.Fader.Active);
        icon.CheckControl.SetChecked(false);
        Assert.True(icon.Fader.Fader.Active);
    }

    [Fact]
    public void NoMarkOfAHeroCoversEyesOrMouth()
    {
        LayoutCheck.UseRealFonts();
        SceneObject made = Templates.Create(IconSamples.Heroes, Table)!;
        Frames(Opened * 2);
        Assert.Empty(LayoutCheck.Faces(made));
        // Moves a pin onto a face on purpose. This shows that the check does find a covered face,
        // so the empty result above means something.
        made.Find<HeroStandardIconControl>()!.PartyPinSprite.Owner.At(20, 0);
        Assert.StartsWith("Pin covers the face of ", Assert.Single(LayoutCheck.Faces(made)));
    }

    [Fact]
    public void ALockGivesWayToThePinOfAParty()
    {
        HeroStandardIconControl shown = icon.HeroIconControl;
        HeroData hero = Hero();
        hero.IsLocked = true;
        icon.UpdateFrom(hero, false);
        Assert.Equal((true, false), (shown.LockSprite.Owner.Active, shown.PartyPinSprite.Owner.Active));
        // The refresh looks at whether the pin is active, so the pin has to be set first. The hero
        // stays locked; only the lock's picture gives way.
        shown.PartyPinSprite.Owner.Active = true;
        shown.RefreshHeroLockInfo();
        Assert.False(shown.LockSprite.Owner.Active);
    }

    [Fact]
    public void AHeroIconFollowsWhatTheHeroDoes()
    {
        HeroData hero = Hero();
        // Both switches are set before the icon is filled: one for the text of the state, one for
        // the colour.
        icon.HeroStateLabelControl.SetUpdatingStateLabelForHero();
        icon.HeroStateLabelControl.SetUpdatingBlindByHeroState();
        icon.UpdateFrom(hero, false);
        Assert.True(icon.IsButtonColorActive);

        // Nothing is refreshed by hand from here on; the icon has to react to the hero itself.
        // With both InBed and Dungeon set, the text for battle wins.
        hero.OwnerPartyID = 9;
        hero.ActionType.AddActionType(HeroActionType.InBed);
        hero.ActionType.AddActionType(HeroActionType.Dungeon);
        Assert.Equal((false, ConstString.InBattle), (icon.IsButtonColorActive, icon.HeroStateLabelControl.StateLabel.Text));
        hero.OwnerPartyID = 0;
        hero.ActionType.ClearActionType(HeroActionType.Dungeon | HeroActionType.InBed);
        Assert.Equal((true, ""), (icon.IsButtonColorActive, icon.HeroStateLabelControl.StateLabel.Text));

        // Once the icon shows another hero, changes to the first must no longer reach it. Both
        // have the same InstanceID, so matching by that number wouldn't be enough.
        icon.UpdateFrom(Hero("Bodo_02"), false);
        hero.SetInterruptFlag(InterruptType.CallForDungeon, null);
        Assert.True(icon.IsButtonColorActive);
    }

    [Fact]
    public void MarksTellWhatIsBetterAndWhatFits()
    {
        List<ItemInstance> inventory = Game.PlayerData.InventoryData.EquipItemList;
        EquipmentStandardIconControl gear = icon.EquipmentIconControl;
        ItemInstance weak = Item(Sword), strong = Item(Sword, 20);
        // SuperiorMark compares the shown item with the weak sword, HasSuperiorMark with the
        // inventory. Both are switched on once and have to follow every later UpdateFrom.
        gear.SuperiorMark.EnableSuperiorMark(weak);
        gear.HasSuperiorMark.EnableMark();
        // The strong sword isn't better than itself, so it gets only the first mark, and the weak
        // one only the second. The rune and the armor get neither, although the armor is of a high
        // rarity, as they are other kinds of gear.
        inventory.Add(strong);
        (ItemInstance Item, bool IsBetter, bool HasBetter)[] cases =
        [
            (strong, true, false), (weak, false, true), (Item(Rune), false, false),
            (Item(Items.FindBaseSpec(ItemSubCategory.Armor, Rarity.Grade6)!.UniqueIndex), false, false),
        ];
        foreach ((ItemInstance item, bool isBetter, bool hasBetter) in cases)
        {
            icon.UpdateFrom(item, false);
            Assert.Equal((isBetter, hasBetter), (gear.SuperiorMark.Mark.Active, gear.HasSuperiorMark.Mark.Active));
        }

        // The sword added to the inventory suits the dealer's weapon slot. It is no armor, and a
        // tanker can't use it, so the other two cases show no mark.
        HeroSpec dealer = Game.HeroSpec.FindByName("Bodo_01"), tanker = Game.HeroSpec.HeroList.First(spec => spec.HeroClassType == ClassType.Tanker);
        icon.ClearAndShowBaseBackgroundImage(HandlerType.Equipment);
        foreach ((HeroSpec hero, ItemSlotType slot, bool fits) in new[]
        {
            (dealer, ItemSlotType.Weapon, true), (dealer, ItemSlotType.Armor, false), (tanker, ItemSlotType.Weapon, false),
        })
        {
            gear.EquippableIndicator.ShowEquippableItemIndicator(slot, hero);
            Assert.Equal(fits, gear.EquippableIndicator.Mark.Active);
        }
    }
}
