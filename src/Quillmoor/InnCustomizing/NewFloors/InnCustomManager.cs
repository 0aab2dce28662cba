namespace Quillmoor;

/// <summary>Adds floors to the inn while it is being played.</summary>
public sealed class InnCustomManager
{
    private Action? levelDone;

    /// <summary>A floor has been added or has risen a level. Listeners last as long as the signed-in player's state.</summary>
    public static event Action? OnAddOrEnhanceLevelDone
    {
        add => Game.PlayerData.InnCustomManager.levelDone += value;
        remove => Game.PlayerData.InnCustomManager.levelDone -= value;
    }

    public bool IsBuildingNewLevel { get; private set; }

    public static void AfterAddOrEnhanceLevel(LevelData level)
    {
        if (CommonCalculator.GetFloorLevelMission(level.Spec.Type) is { } mission)
            Game.PlayerData.MissionManager.SetMissionValue(mission, level.Level);
        Game.PlayerData.InnCustomManager.levelDone?.Invoke();
        DeedProcedure.Report(Deed.Raised(level.Spec.Type));
    }

    /// <summary>Ends when the presentation has begun. No touch gets through until that is over.</summary>
    /// <param name="showPresentationButCanIgnore">While another view is shown, the camera stays there.</param>
    /// <param name="callback">Called at the very end.</param>
    public IEnumerator<Wait> BuildNewLevel(LevelData newLevel, bool showPresentationButCanIgnore, Action? callback)
    {
        LevelDataManager levels = Game.PlayerData.LevelManager;
        InnView view = MainViewTargetGroupController.Instance!.InnView;
        Game.TutorialManager.SetEnabledClickShield(on: true);
        IsBuildingNewLevel = true;
        view.BlockTurnOffAndBlurRequest();
        yield return Wait.For(levels.AddLevelDataAt(newLevel, newLevel.Floor, meshEnable: false));

        // Without scenery there is nothing to show, but the screen must not stay locked.
        if (newLevel.LvRendering is null || levels.FindLevel(LevelType.InnOwnerRoom) is not { } ownerRoom)
        {
            Finish();
            yield break;
        }

        Game.GlobalEffectSoundManager.PlayLevelConstruction();
        yield return Wait.For(Game.GlobalObjects.InnCustomizingPresentationManager
            .AddNewInnLevel(showPresentationButCanIgnore, ownerRoom, newLevel, () => UiProcedure.AttachLevelBaseUI(newLevel), Finish));

        void Finish()
        {
            AfterAddOrEnhanceLevel(newLevel);
            IsBuildingNewLevel = false;
            Game.TutorialManager.SetEnabledClickShield(on: false);
            view.ReleaseTurnOffAndBlurBlock();
            callback?.Invoke();
        }
    }
}
