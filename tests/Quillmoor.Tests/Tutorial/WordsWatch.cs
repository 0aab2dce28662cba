using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.TutorialTests;

/// <summary>Looks on while lessons are played: their words must not lie over what the player is to tap next.</summary>
internal sealed class WordsWatch
{
    private List<UiWindow> windows = [];
    private Area? words;
    private Vector3? place;
    private string name = "";

    /// <summary>Until the game starts anew.</summary>
    public static void Begin() => Loop.FrameBegins += new WordsWatch().Look;

    /// <summary>For what the next scene speaks of and the pointer doesn't show.</summary>
    public static void AssertLeavesInSight<T>()
        where T : SceneComponent
    {
        Play("wait UiWinStoryPlayer", "wait 1");
        TouchBox control = Scene.Find<T>()!.Owner.Find<TouchBox>()!;
        Assert.Equal(0, AreaOf(Window<UiWinStoryPlayer>()).Shared(LitAsOne.OnScreen(control.Owner, control.Area)));
    }

    private static Area AreaOf(UiWinStoryPlayer scene) => LitAsOne.OnScreen(scene.ScriptBg.Owner, scene.ScriptBg.Bounds);

    private void Look()
    {
        if (!GameInstance.Exists || !GameInitializer.IsInitialized) return;
        UiWinTutorialIndicator pointer = Game.TutorialManager.ClickIndicatorOnUI;
        if (pointer.TargetButtonObject is { } control)
        {
            // Of a window that has opened since, they have said nothing.
            if (control.FindAbove<UiWindow>() is { } window && !windows.Contains(window)) return;
            name = control.Name;
            place = pointer.Indicator.Position * InterfaceRoot.UnitsPerWorldUnit;
            return;
        }

        if (place is { } at)
        {
            // Only by now it has surely come to rest.
            bool isHidden = words?.Contains(new Vector2(at.X, at.Y)) == true;
            words = null;
            place = null;
            Assert.False(isHidden, $"The words have hidden '{name}'.");
        }

        if (Stack.Peek() is not UiWinStoryPlayer scene) return;
        words = AreaOf(scene);
        windows = Scene.FindAll<UiWindow>();
    }
}
