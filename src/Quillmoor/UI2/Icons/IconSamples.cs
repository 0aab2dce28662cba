/*
 * Builds two sample pages, each a frame around one component that fills itself when it is created.
 * Both components set their icons into the same grid through Place. Crowd goes through a table of
 * actions, one for each row, so that a row shows one state on different heroes. Filler takes the
 * next free place from a counter that also feeds levels and grades, so the order of its calls
 * decides both where an icon stands and how it looks.
 */
namespace Quillmoor;

/// <summary>Icons of everything, in all their states.</summary>
public static class IconSamples
{
    public const string Icons = "Samples/Icons";

    /// <summary>Heroes with as many marks as they can have.</summary>
    public const string Heroes = "Samples/Heroes";

    /// <summary>
    /// Remainder and whole division give column and row: index 7 is column 2 of row 1, at 244, -122
    /// from the first place.
    /// </summary>
    private const int Columns = 5, Pitch = 122;

    [Layout(Icons)]
    private static SceneObject Build() => Page("Icons", new Filler());

    [Layout(Heroes)]
    private static SceneObject BuildHeroes() => Page("Heroes", new Crowd());

    /// <summary>
    /// The first column lies at 122 * -4 / 2 = -244, so the five columns run evenly from -244 to
    /// 244.
    /// </summary>
    private static SceneObject Page(string name, SceneComponent icons) =>
        Kit.Sign(name, Kit.WindowWidth, 950, name, null, new SceneObject("Places", Pitch * -(Columns - 1) / 2f, 350) { icons });

    /// <summary>Places go on from the upper left.</summary>
    private static SceneObject Place(SceneObject places, int index) =>
        new SceneObject("Place", places).At(index % Columns * Pitch, index / Columns * -Pitch);

    private sealed class Crowd : SceneComponent
    {
        /// <summary>
        /// One entry makes one row of five, and the loop below takes its length from here: seven
        /// entries give 35 heroes. A new entry needs no other change but room on the page.
        /// </summary>
        private static readonly Action<HeroStandardIconControl>[] Rows =
        [
            hero => hero.ShowHPGauge(),
            hero => hero.NewSprite.Active = true,
            hero => hero.BaseIcon.CheckControl.SetChecked(true),
            hero =>
            {
                hero.BaseIcon.CheckControl.SetChecked(true);
                hero.StateLabelControl.SetInPartyLabel();
            },
            hero => hero.SetLevelUpMarker(isLevelUp: true),
            hero =>
            {
                hero.BaseIcon.SetButtonColorUnactiveInForce();
                hero.StateLabelControl.SetInBattleLabel();
            },
            hero =>
            {
                hero.BaseIcon.SetButtonColorUnactiveInForce();
                hero.StateLabelControl.SetCannotTagHeroLabel();
            },
        ];

        protected override void Created()
        {
            // One hero for each pair of class and grade, the highest grades first. The sort is
            // stable, so heroes of one grade keep their order.
            HeroSpec[] kinds = [.. Game.HeroSpec.HeroList.Where(spec => spec.ActorType == ActorType.Hero)
                .DistinctBy(spec => (spec.HeroClassType, spec.Grade)).OrderByDescending(spec => spec.Grade)];
            for (int i = 0; i < Rows.Length * Columns; i++)
            {
                SceneObject place = Place(Owner, i);
                // The remainder starts over when there are fewer kinds than places; it needs at
                // least one kind. Levels alternate between three digits and one.
                HeroData hero = HeroDataManager.CreateDummyHeroData(kinds[i % kinds.Length], i % 2 == 0 ? 100 : 9);
                hero.ReinforceLevel.Level = i % 3 == 0 ? 99 : i;
                StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(place);
                icon.UpdateFrom(hero, false);
                HeroStandardIconControl shown = icon.HeroIconControl;
                (i % 2 == 0 ? shown.PartyPinSprite : shown.LockSprite).Owner.Active = true;
                // Comes after UpdateFrom, since the actions add to an icon that is already filled.
                // Places 5 to 9 take the second action.
                Rows[i / Columns](shown);
            }
        }
    }

    private sealed class Filler : SceneComponent
    {
        /// <summary>
        /// The fixed seed gives the same run of random numbers each time, so that two builds of the
        /// page can be compared.
        /// </summary>
        private readonly ItemGenSpecManager items = new(GameTables.BuiltIn, new Random(5));
        private readonly List<HeroSpec> heroes = Game.HeroSpec.HeroList;
        /// <summary>
        /// Places handed out so far. Only Next raises it: code that reads it before calling Next
        /// sees the index of its own place, code that reads it afterwards sees one more.
        /// </summary>
        private int count;

        protected override void Created()
        {
            int[] shown = [111010, 211010, 500001, 740001, 212010];
            // At most eight pieces, one for each pair of rarity and honor. Their inner grade runs
            // from 0 to 6 with the place, so an eighth piece would start again at 0.
            foreach (ItemGenBaseSpec spec in items.GetAllIItemSpecs()
                .Where(spec => spec.ItemCategory == ItemCategory.Equipment && spec.IconName.Length > 0)
                .DistinctBy(spec => (spec.Rarity, spec.IsHonor)).Take(8))
                Gear(spec, (ItemInnerGrade)(count % 7));
            // Each of these numbers has to be in the built-in tables: the result is used without a
            // test for null.
            foreach (int index in shown) Next().UpdateFrom(Item(items.FindBaseSpec(index)!), false);
            foreach (HeroSpec spec in heroes.Where(spec => spec.ActorType == ActorType.Hero).DistinctBy(spec => (spec.Grade, spec.HeroClassType))
                .Take(9))
                Hero(spec);
            // First throws when nothing fits, so the hero list must hold an honor hero above grade
            // 3 and, for the next line, a monster.
            Hero(heroes.First(spec => HonorHeroDataProcedure.IsHonorHero(spec) && spec.Grade > HeroGrade.Grade3));
            Hero(heroes.First(spec => spec.ActorType == ActorType.Monster));
            Next().OtherItemIconControl.UpdateFromGold(12500);
            Next().OtherItemIconControl.UpdateFromGem(80);
            Next().OtherItemIconControl.UpdateFromStamina(5);
            Next().OtherItemIconControl.UpdateFromMimicCoin(3);
            Next().OtherItemIconControl.UpdateFromFriendshipPoint(40);
            Next().OtherItemIconControl.UpdateFromTextureName("ui_countryflag_br");
            Next().EquipmentIconControl.SetEmptyEquipmentBackground(ItemSlotType.Weapon);
            Next().ClearAndShowUnavailableFormationBackgroundImage();
            Next().UpdateFormationNumber(3);
            // The fixed text steps in when the string table has none. The indexes here and below
            // need a list of at least ten heroes.
            Busy(Hero(heroes[2]), ConstString.InBattle is { Length: > 0 } text ? text : "In battle");
            Hero(heroes[9]).CheckControl.SetChecked(true);
            StandardIconHandler sold = Next();
            sold.UpdateFrom(Item(items.FindBaseSpec(500002)!), false);
            // The cost is set from the icon's own item, which is there only after UpdateFrom.
            sold.ItemSellCostControl.SetSellCost(sold.TargetItemData!, 12);
            sold.ItemSellCountControl.SetSellCount(12, 40);
        }

        private static void Busy(StandardIconHandler icon, string text)
        {
            icon.HeroStateLabelControl.StateGroup.Active = true;
            icon.HeroStateLabelControl.StateLabel.Text = text;
            icon.SetButtonColorUnactiveInForce();
        }

        private void Gear(ItemGenBaseSpec spec, ItemInnerGrade quality)
        {
            ItemInstance item = Item(spec);
            item.InnerGrade = quality;
            // Read before Next, so this is the place's own index: the third piece gets 6, the
            // first 0 and with it no level label.
            item.ReinforceLevel = count * 3;
            StandardIconHandler icon = Next();
            icon.UpdateFrom(item, false);
            // Next has raised the counter by now, so the mark falls on the first and the fifth
            // piece, at counts 1 and 5.
            icon.EquipmentIconControl.NewSprite.Active = count % 4 == 1;
        }

        private ItemInstance Item(ItemGenBaseSpec spec)
        {
            ItemInstance item = items.CreateVanillaItem(spec, true);
            if (!item.IsEquipment) item.SetStackCount(17);
            return item;
        }

        private StandardIconHandler Hero(HeroSpec spec)
        {
            // Every fourth place gets the highest level, the others half their index: place 17
            // gets level 8 and, from the next line, a reinforcement of 2 * 7 = 14.
            HeroData hero = HeroDataManager.CreateDummyHeroData(spec, count % 4 == 0 ? spec.MaxLevel : count / 2);
            hero.ReinforceLevel.Level = count % 3 * 7;
            StandardIconHandler icon = Next();
            icon.UpdateFrom(hero, false);
            return icon;
        }

        private StandardIconHandler Next() => StandardIconHandler.CreateIconObjectUnder(Place(Owner, count++));
    }
}
