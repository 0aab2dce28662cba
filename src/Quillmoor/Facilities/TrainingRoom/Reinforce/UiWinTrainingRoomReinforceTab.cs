/*
 * Runs the reinforcement page, where a hero not yet fully reinforced is raised by one or more
 * levels for materials. Confirm takes the target and materials from the card, sends them and waits
 * for the server; the answer starts the scene, and its end opens the result window with the
 * figures from before.
 */
namespace Quillmoor;

public sealed class UiWinTrainingRoomReinforceTab : GrowthTab
{
    /// <summary>
    /// The same card as HeroCard, kept under its own type for the target level and materials.
    /// </summary>
    public UiWinTrainingRoomReinforceSelectedHeroInfo SelectedHeroInfo;

    private Action? reinforceDoneCallback;

    protected override (string, string, string) Captions => (ConstString.UI_TrainingRoom_ReinforceHeroListTitle,
        ConstString.UI_TrainingRoom_ReinforceNoHero, ConstString.UI_TrainingRoom_ReinforceConfirm);

    private static GrowthWait Waiting => new(ConstString.UI_TrainingRoom_Reinforce_LoadingTitle,
        ConstString.UI_TrainingRoom_Reinforce_Wait, ConstString.UI_TrainingRoom_Reinforce_Done, MinSeconds: 1);

    public static bool FilterHeroes(HeroData hero) => !hero.ReinforceLevel.IsFullyReinforced;

    public static SceneObject Build()
    {
        UiWinTrainingRoomReinforceTab tab = new();
        return tab.Form("Reinforce",
            UiWinTrainingRoomReinforceSelectedHeroInfo.Build().Into(out tab.SelectedHeroInfo), UiWinTrainingRoomReinforceSelectedHeroInfo.Height,
            Kit.Button("OK", ButtonWidth, Tone.Leaf).Into(out tab.ConfirmButtonText).Guarded());
    }

    /// <summary>A hero who is not listed is not chosen.</summary>
    public void SelectHero(HeroData? hero, Action? callback)
    {
        if (EntryOf(hero) is not null) Select(hero);
        // Stored even when the hero isn't listed, and kept until the next call, as picks from the
        // list don't clear it.
        reinforceDoneCallback = callback;
    }

    protected override bool IsCandidate(HeroData hero) => FilterHeroes(hero);

    protected override void Confirm(HeroData hero)
    {
        if (!SelectedHeroInfo.CanReinforce)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_TrainingRoom_InvalidReinforceLevel);
            return;
        }

        // Level and stats are noted before the request, so the result window can set them against
        // the reinforced hero.
        int oldLevel = hero.ReinforceLevel.Level;
        List<int> oldStats = WinPopUpHeroReinforceResult.StatsOf(hero);
        HeroReinforceEventControl scene = Game.HeroReinforceControl;
        HeroReinforceServerControl serverControl = new();
        serverControl.SendReinforceRequest(hero, SelectedHeroInfo.TargetReinforceLevel, SelectedHeroInfo.GetUsedMateirals());
        Waiting.Begin(serverControl, scene, scene.ReadyHeroForReinforce(hero), OnServerResponseReached);

        void OnServerResponseReached()
        {
            Game.GlobalEffectSoundManager.PlayTrainingRoomEnhanceSound();
            Game.ActorController.Run(scene.Reinforce(OnReinforceEventDone));
            // Follows the start of the scene; the result window hangs on OnReinforceEventDone
            // instead.
            reinforceDoneCallback?.Invoke();
        }

        void OnReinforceEventDone(HeroData reinforced) => WinPopUpHeroReinforceResult.Create(reinforced, oldLevel, oldStats);
    }
}
