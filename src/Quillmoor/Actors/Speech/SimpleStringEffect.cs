/*
 * Floats a short message over an actor. Create places the object, fills in the text and sets its
 * depth; the task begun in Started then waits, shows the text and lifts and fades it frame by
 * frame until it is invisible or the actor is gone, and removes it.
 */
namespace Quillmoor;

/// <summary>A line of text that rises over an actor and fades, beside whatever else floats there.</summary>
public sealed class SimpleStringEffect : HeadEventBase
{
    private const float DelaySeconds = .1f, FadeEachFrame = .01f, RiseEachFrame = .015f;
    private const int FontSize = 26;

    public Label Message;

    /// <summary>
    /// Height above WorldPosition, in world units. It grows with each call of UpdatePosition, so a
    /// second caller would make the text rise faster.
    /// </summary>
    private float additionalHeight = 2;

    public static SimpleStringEffect Create(Actor actor, string message)
    {
        SimpleStringEffect text = CreateOver<SimpleStringEffect>(actor, ClientConstants.PrefabLocationHeadEventSimpleStringEffect);
        text.Initialize(actor, ScreenTypeProcedure.GetScreenType(actor.ContainingLevel), HeadEventType.SimpleStringEffect);
        text.Message.Text = message;
        text.SetDepth();
        return text;
    }

    public override void SetDepth() => Message.Depth = BaseMinDepth;

    protected override void Started() => RunPausing(Updater());

    /// <summary>It only moves in its own task.</summary>
    protected override void LateFrame() { }

    protected override void UpdatePosition()
    {
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, ViewType, WorldPosition + Vector3.UnitY * additionalHeight);
        additionalHeight += RiseEachFrame;
    }

    private IEnumerator<Wait> Updater()
    {
        yield return Wait.Seconds(DelaySeconds);
        // The layout gives the text an alpha of 0, so nothing is seen during the delay.
        Message.Alpha = 1;
        while (Message.Alpha > 0 && TargetActor.Exists())
        {
            UpdatePosition();
            // Counted in frames, not seconds: from 1 down by 0.01 takes about 100 frames, in which
            // the text rises about 1.5 units, from 2 to 3.5.
            Message.Alpha -= FadeEachFrame;
            yield return Wait.Frame;
        }

        Remove();
    }

    [Layout(ClientConstants.PrefabLocationHeadEventSimpleStringEffect)]
    private static SceneObject Layout()
    {
        SimpleStringEffect text = new();
        return new(nameof(SimpleStringEffect))
        {
            text,
            Kit.Text("Message", FontSize, color: Hue.Cream.WithAlpha(0), outline: 3).Into(out text.Message),
        };
    }
}
