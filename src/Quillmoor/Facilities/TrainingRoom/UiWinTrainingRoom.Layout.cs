/*
 * Builds the window's object tree and opens it with sample data. The pages are made first, then
 * the tab bar from them, then the padlocks; AddLock finds its tab through TabController, so it can
 * only run after the bar is there. The padlocks start hidden and Init sets whether they show.
 */
namespace Quillmoor;

public sealed partial class UiWinTrainingRoom
{
    private const int LockSize = 34;

    [Layout("UI2/Window/TrainingRoom/WinTrainingRoom")]
    private static SceneObject Layout()
    {
        UiWinTrainingRoom win = new();
        // The order must be that of TabList, whose values are used as indexes of the tabs.
        SceneObject[] pages =
        [
            UiWinTrainingRoomReinforceTab.Build().Into(out win.ReinforceTab),
            UiWinTrainingRoomEvolutionTab.Build().Into(out win.EvolutionTab),
            UiWinTrainingRoomSkillEnhanceTab.Build().Into(out win.SkillEnhanceTab),
            UiWinTrainingRoomTrainingTab.Build().Into(out win.TrainingTab),
        ];
        SceneObject tabs = TabBar(pages).Into(out win.TabController);
        win.EvolutionLock = win.AddLock(TabList.Evolution);
        win.SkillLock = win.AddLock(TabList.SkillEnhance);
        win.TrainingLock = win.AddLock(TabList.Training);
        return win.Form(tabs, pages).Into(out win.MainTitleLabel);
    }

    private SceneObject AddLock(TabList locked)
    {
        LayerTab tab = Tab(locked);
        // For a tab 100 wide, x is (34 - 100) / 2 = -33; 2f keeps the half when the difference is
        // odd.
        SceneObject padlock = Kit.Picture("Lock", "ui_img_lock1", LockSize).At((LockSize - tab.TabSprite.Width) / 2f, tab.TabSprite.Height).Hidden();
        tab.Owner.Add(padlock);
        return padlock;
    }

    /// <summary>
    /// The samples call Open and not Create, so the quest locks cannot keep them from showing.
    /// </summary>
    [Sample]
    private static void Sample() => Open(TabList.Reinforce).ReinforceTab.Select(HeroSamples.Veteran());

    [Sample(Variant = "Evolution")]
    private static void EvolutionSample() => Open(TabList.Evolution).EvolutionTab.Select(HeroSamples.Veteran());

    [Sample(Variant = "Skills")]
    private static void SkillsSample() => Open(TabList.SkillEnhance).SkillEnhanceTab.Select(HeroSamples.Veteran());

    [Sample(Variant = "Training")]
    private static void TrainingSample() => Open(TabList.Training);
}
