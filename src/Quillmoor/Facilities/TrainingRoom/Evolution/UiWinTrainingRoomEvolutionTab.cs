/*
 * Runs the evolution page, where a hero at its level cap is turned into its next form for gold and
 * materials. Confirm sends the request and waits; OnServerResponseReached then pays, swaps the old
 * hero for the evolved one, updates the party and starts the scene, whose end opens the result
 * window. The price comes from the evolution step that starts at the hero's present form.
 */
namespace Quillmoor;

public sealed class UiWinTrainingRoomEvolutionTab : GrowthTab
{
    public CheckCost GoldCost;

    private Action? evolutionDoneCallback;

    protected override (string, string, string) Captions => (ConstString.UI_TrainingRoom_EvolutionHeroListTitle,
        ConstString.UI_TrainingRoom_EvolutionNoHero, ConstString.UI_TrainingRoom_EvolutionConfirmButtonLabel);

    private static GrowthWait Waiting => new(ConstString.UI_TrainingRoom_Evolution_LoadingTitle,
        ConstString.UI_TrainingRoom_Evolution_Wait, ConstString.UI_TrainingRoom_Evolution_Done, MinSeconds: .5f);

    public static bool FilterHeroWithEvolutionExist(HeroData hero) => Game.HeroSpec.FindEvolvedByName(hero.HeroSpec) is not null;

    /// <summary>
    /// Compares with the cap of the present form: level 30 of 30 passes, 29 of 30 doesn't.
    /// </summary>
    public static bool FilterHeroes(HeroData hero) => hero.CurrentLevel >= hero.HeroSpec.MaxLevel;

    public static SceneObject Build()
    {
        const int width = 420;
        UiWinTrainingRoomEvolutionTab tab = new();
        return tab.Form("Evolve", UiWinTrainingRoomEvolutionSelectedHeroInfo.Build(), UiWinTrainingRoomEvolutionSelectedHeroInfo.Height,
            Kit.GoldButton("OK", width, Tone.Leaf, out tab.ConfirmButtonText, out tab.GoldCost));
    }

    /// <param name="callback">Dropped when the player picks a hero from the list.</param>
    public void SelectHero(HeroData hero, Action? callback)
    {
        Select(hero);
        // Select does not call OnPickedFromList, so a hero set from code keeps its callback.
        evolutionDoneCallback = callback;
    }

    protected override bool IsCandidate(HeroData hero) => FilterHeroWithEvolutionExist(hero) && FilterHeroes(hero);

    protected override void OnSelectionChanged() => GoldCost.SetAmount(SelectedHero is { } hero ? PriceFor(hero) : 0);

    protected override void OnPickedFromList() => evolutionDoneCallback = null;

    protected override void Confirm(HeroData hero)
    {
        HeroEvolutionServerControl serverControl = new();
        serverControl.SendReinforceRequest(hero);
        Waiting.Begin(serverControl, Game.HeroEvolutionControl, Game.HeroEvolutionControl.ReadyHeroForEvolution(hero),
            () => OnServerResponseReached(hero, serverControl.EvolvedHeroInfo!));
    }

    /// <summary>
    /// The form must have a step onward, or there is nothing to read the cost from.
    /// </summary>
    private static int PriceFor(HeroData hero) => Game.HeroEvolutionSpec.GetStepFrom(hero.HeroSpec)!.GoldCost;

    private void OnServerResponseReached(HeroData oldHero, HeroInfo evolvedInfo)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        Game.GlobalEffectSoundManager.PlayTrainingRoomTranscendSound();
        // oldHero still holds the former form, so this is the price of the step just taken.
        AccountProcedure.Pay(CostType.Gold, PriceFor(oldHero));
        // The old entry goes before the evolved one is created, and the bedroom buff is asked to
        // outlast the removal.
        heroes.RemoveHeroData(oldHero.InstanceID, keepBedroomBuff: true);
        HeroData evolved = heroes.CreateHeroDataFromHeroInfo(evolvedInfo, isMine: true);
        Game.PlayerData.FormationDataManager.UpdatePartyFromHeroEvolution(evolved);
        Game.ActorController.Run(Game.HeroEvolutionControl.Evolution(evolved, OnEvolutionEventDone));
        evolutionDoneCallback?.Invoke();

        // oldHero is out of the roster by now, but the closure keeps it, so its former level cap
        // can still be handed over.
        void OnEvolutionEventDone() => WinPopUpHeroEvolutionResult.Create(evolved, oldHero.HeroSpec.MaxLevel);
    }
}
