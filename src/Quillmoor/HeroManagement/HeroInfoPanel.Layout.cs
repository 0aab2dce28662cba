/*
 * Lays out the hero panel: a head with face, name and lock, three pages behind tabs, and a row of
 * four training buttons. Build makes the panel object first, and the helpers then create the scene
 * objects and store the parts to be updated later in the panel's fields. The panel is attached
 * only after that, so its labels, buttons and updaters are set by then. The card starts hidden,
 * and the sample opens it through the same click handler that a list icon uses.
 */
namespace Quillmoor;

public sealed partial class HeroInfoPanel
{
    private const int Width = 640, Height = 400, Inside = HeroKit.Inside, Gap = HeroKit.Gap, PageHeight = 142, ButtonSize = 54;
    private const float FaceScale = .85f, SlotScale = .67f;

    /// <summary>Hidden until a hero is chosen.</summary>
    public static SceneObject Build(out HeroInfoPanel panel)
    {
        // These two must exist before the parts are built: the stats page calls the stat updater,
        // and the head attaches the icon holder.
        panel = new() { IconHolder = new() { IconType = HandlerType.Hero }, CurrentBaseStatUpdater = new() };
        // The tabs and the box need the same three objects, so the pages are built once up front.
        // Their order must match the captions given to the tab controller in Created.
        SceneObject[] pages = [panel.SlotsPage(), panel.StatsPage(), panel.SkillsPage()];
        return Kit.Card("Hero panel", Width, Height, Kit.Vertical("Parts", Gap / 2,
                panel.Head(),
                Kit.Tabs("Tabs", Inside, LayerTabType.Inn, pages).Into(out panel.LayerTabController),
                Kit.Box("Pages", Inside, PageHeight, pages),
                panel.TrainingButtons()))
            .With(new Panel()).With(new TouchBox { Width = Width, Height = Height, AlwaysBlocks = true }).With(panel).Hidden();
    }

    private SceneObject Head()
    {
        const int nameWidth = 280, lockWidth = 92, lockSize = 44;
        return Kit.Horizontal("Head", Gap,
            Kit.Box("Face", StandardIconHandler.Size, StandardIconHandler.Size).With(IconHolder).Scaled(FaceScale),
            Kit.Vertical("Growth", Gap,
                Kit.Title("Name", 29, width: nameWidth).Into(out NameLabel),
                UiWinHeroDetailUpdatorExp.Build("Experience", nameWidth).Into(out ExpUpdator)),
            Kit.Vertical("Protection", 0,
                Kit.Picture("Lock", "ui_img_lock2", lockSize).With(new Button { Clicked = OnLockButtonClicked }).Into(out LockButtonSprite),
                Kit.Text("Label", 18, width: lockWidth, color: Hue.Second).Into(out LockButtonLabel)),
            Kit.RoundButton("Details", Tone.Sky, "info", OnHeroDetailButtonClicked, size: ButtonSize),
            Kit.RoundButton("Put away", Tone.Wood, "arrow-down", OnCloseButtonClicked, size: ButtonSize));
    }

    private SceneObject SlotsPage()
    {
        // The gap of this row is also given to Kit.Share for the headings below; change both
        // together, or the three columns no longer fit the width.
        return Kit.Page("Worn", Kit.Horizontal("Slots", Gap * 2,
            Slots(UiHeroEquipmentIconUpdaterType.Equipment, out EquipmentTitleLabel).Into(out EquipmentIconUpdater),
            Slots(UiHeroEquipmentIconUpdaterType.Rune, out RuneTitleLabel).Into(out RuneIconUpdater),
            Slots(UiHeroEquipmentIconUpdaterType.Relic, out RelicTitleLabel).Into(out RelicIconUpdater)));

        // Builds one column, its heading above its row of slots. The heading's label comes back
        // through the out parameter, while the caller catches the slot updater from the returned
        // object.
        static SceneObject Slots(UiHeroEquipmentIconUpdaterType type, out Label title) => Kit.Vertical($"{type}", Gap,
            HeroKit.Heading(Kit.Share(Inside, 3, Gap * 2), out title),
            UiHeroEquipmentIconUpdater.Build(type).Scaled(SlotScale));
    }

    /// <summary>The battle power and the four main stats, beside the five masteries.</summary>
    private SceneObject StatsPage()
    {
        // One battle power and four stats make 5 rows, as many as there are masteries, so both
        // columns take the same count.
        const int rowsInColumn = 5;
        return Kit.Page("Stats", Kit.Horizontal("Columns", Gap,
            CurrentBaseStatUpdater.Build("Battle", HeroKit.Column, rowsInColumn),
            CurrentBaseStatUpdater.BuildRows("Living", HeroKit.Column, rowsInColumn)));
    }

    private SceneObject SkillsPage() => Kit.Page("Skills", Kit.Horizontal("Columns", Gap,
        HeroKit.Titled("Skills", out SkillTitleLabel, UiWinHeroDetailUpdatorSkills.Build("Icons").Into(out SkillUpdator)),
        UIWinPopUpHeroDetailPersonality.Build(HeroKit.Column).Into(out PersonalityControl)));

    private SceneObject TrainingButtons()
    {
        // Each button is caught twice, once for its label, which gets its text in Created, and
        // once for the button, which is dimmed later.
        return Kit.Horizontal("Training room", Gap / 2,
            Way("Reinforce", OnReinforceButtonClicked).Into(out ReinforceButtonLabel).Into(out ReinforceButton),
            Way("Evolve", OnEvolutionButtonClicked).Into(out EvolutionButtonLabel).Into(out EvolutionButton),
            Way("Enhance", OnSkillEnhanceButtonClicked).Into(out SkillEnhanceButtonLabel).Into(out SkillEnhanceButton),
            Way("Train", OnTrainingButtonClicked).Into(out TrainingButtonLabel).Into(out TrainingButton));

        // A quarter of the inner width, less the gaps; the gap has to be the one used by the row
        // above.
        static SceneObject Way(string name, Action clicked) => Kit.Button(name, Kit.Share(Inside, 4, Gap / 2), Tone.Sky, clicked, height: ButtonSize);
    }

    [Sample]
    private static void Sample() =>
        UiWinHeroManagement.Create(null)!.HeroInfoPanel.OnIconClicked(new() { TargetData = HeroSamples.Veteran() }, isLongPress: false);
}
