namespace Quillmoor;

/// <summary>A message on a plank that slides in from one side and out again.</summary>
public abstract class UiSysMsgPlank(float hidingX) : UiSystemMessageBase
{
    private const float SlideSeconds = .2f;

    private const float PlaceY = -420;

    /// <summary>On the dungeon screen and over a window it lies at the very foot, below the buttons.</summary>
    private const float FootY = -604, FootScale = .8f;

    /// <summary>There it rises from below the screen: a plank that one can see through would mix with the line of chat under it.</summary>
    private static readonly Vector3 BelowScreen = new(0, -80, 0);

    private bool isAtFoot;

    public SceneObject Plank;

    private Vector3 HidingPos => isAtFoot ? BelowScreen : new(hidingX, 0, 0);

    public override void Show()
    {
        MainUiConnector ui = MainUiConnector.Instance;
        isAtFoot = ui.CurrentView == ScreenType.ScenarioDungeon || ui.WindowStack.Count > 0;
        Plank.At(0, isAtFoot ? FootY : PlaceY).Scaled(isAtFoot ? FootScale : 1);
        Owner.LocalPosition = HidingPos;
        Owner.Get<Panel>()!.Alpha = isAtFoot ? 1 : 0;
        Slide(Vector3.Zero, 1);
        UiSoundManager.Instance?.PlayNews();
    }

    public override void Hide() => Slide(HidingPos, 0).Then(End);

    protected SceneObject Form(out Sprite icon, out Label message) => new(GetType().Name)
    {
        this,
        new Panel { Depth = PanelDepth, TakesTouches = false, Alpha = 0 },
        Kit.Picture("Plank", "notice", 580, 84).Taken(out Plank).With(
            Kit.Picture("Icon", "scroll", 64).At(-238, 4).Into(out icon),
            Kit.Text("Message", 25, width: 456, height: 62).At(28, 1).Into(out message)),
    };

    /// <summary>The plank is wider than its way from the side, so there it also fades.</summary>
    private Tween Slide(Vector3 to, float alpha)
    {
        if (!isAtFoot) Tween.Fade(Owner.Get<Panel>()!, alpha, SlideSeconds, Clock.Real);
        return Tween.Move(Owner, to, SlideSeconds, Clock.Real);
    }
}
