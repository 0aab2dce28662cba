namespace Quillmoor;

/// <summary>The four tutorials of a new innkeeper's first evening, and what their steps share.</summary>
public static partial class TutorialIntroBuilder
{
    private const string Wizard = "Duvozorori_01";

    private static TutorialManager Manager => Game.TutorialManager;

    private static UiWindowStack Windows => MainUiConnector.Instance.WindowStack;

    /// <summary>Plays a scene to its end while the game stands still. Completes the step.</summary>
    public static void ShowScriptAndWaitComplete(string scriptName, StoryEntryPoint entryPoint) =>
        Play(scriptName, () => Manager.CurrentSequenceActionCompleteWhenFalse(() => Windows.Peek() is UiWinStoryPlayer), entryPoint: entryPoint);

    /// <summary>Points at a hero in the list of the party window, and chooses it. Completes the step.</summary>
    public static void CreateClickShieldForHeroInPartyModification(int index)
    {
        if (Windows.Peek() is UIWinPopUpPartyModification window) PointAtHero(window.HeroController, index);
        else Manager.GiveUp("The party window is not on top.");
    }

    /// <summary>The inn's camera stands so far above a floor at once.</summary>
    public static void SetCameraPosToLevel(LevelType dstLevelType, float offsetY)
    {
        if (MainUiConnector.Instance.CurrentView != ScreenType.Inn) MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        if (Game.PlayerData.LevelManager.FindLevel(dstLevelType)?.LvRendering is not { } scenery) return;
        SceneObject camera = Game.GlobalObjects.CameraManager.GetViewCamera(ScreenType.Inn).Owner;
        camera.Position = camera.Position with { Y = scenery.Owner.Position.Y + offsetY };
    }

    public static void RemoveDuvozororiFromInn()
    {
        HeroData? wizard = Game.PlayerData.HeroManager.HeroIdMap.Values.FirstOrDefault(hero => hero.HeroSpec.UniqueName == Wizard);
        if (wizard is null) DebugPellix.LogWarning("Failed to remove Duvozorori from inn");
        else HeroProcedure.RemoveHero(wizard);
    }

    /// <summary>
    /// Points at one of the heroes in the first row who can still be chosen, but takes whichever the player taps. Without any, the step is complete
    /// at once.
    /// </summary>
    internal static void PointAtHero(InventoryControllerHero heroes, int index)
    {
        List<InventoryIconHero> free = [.. ((heroes.ListContents.GetItem(0) as InventoryRowHero)?.Icons ?? [])
            .Where(icon => icon.CurrentIconContext is { IsChecked: false, IsButtonColorActive: true })];
        if (free.Count == 0)
        {
            Manager.CurrentSequenceActionCompleted();
            return;
        }

        InventoryIconHero proposed = free[Math.Min(index, free.Count - 1)];
        Manager.CreateIndicatorWithClickShield(proposed.IconHandler.Owner, _ => Choose(proposed), tween: true);
        foreach (InventoryIconHero other in free.Where(icon => icon != proposed))
        {
            SceneObject control = other.IconHandler.Owner;
            ColliderTransform measure = TutorialManager.GetColliderTransform(control, includeInactive: false);
            Manager.ClickConverterManager.AddClickConverter(control, measure, () => Choose(other));
        }

        void Choose(InventoryIconHero icon)
        {
            Manager.ClickIndicatorOnUI.Clear();
            Manager.ClickConverterManager.Clear();

            // A long press would open the hero's details in place of choosing it.
            heroes.InvokeClickedHandlerForTutorial(icon, isLongPress: false);
            Manager.CurrentSequenceActionCompleted();
        }
    }

    /// <summary>Opens a scene in which a tap, wherever it is, brings the next line.</summary>
    internal static UiWinStoryPlayer Play(string scriptName, Action then, bool stopsTime = true, bool fades = true,
        StoryEntryPoint entryPoint = StoryEntryPoint.Beginning)
    {
        UiWinStoryPlayer player = UiWinStoryPlayer.Create(Game.StoryScriptManager.GetScriptList(scriptName, entryPoint), () =>
        {
            if (Manager.IsPlayingTutorial) then();
        }, stopsTime, fades);
        Manager.DragHandler.OnClickedEventAction = _ => player.Skip();
        return player;
    }
}
