namespace Quillmoor;

/// <summary>The whole screen behind a scene. It is no button: it must not light up under the mouse.</summary>
public sealed class StoryTapArea : SceneComponent, IHearsTap, IHearsQuickTaps
{
    public UiWinStoryPlayer Player;

    public void OnTap() => Player.Skip();
}
