/*
 * Places a message at the point its locator gives, and ends its own object after a wait and a
 * fade. Create builds it from the template and fills in the locator, text and delay. LateFrame
 * then counts down, starts the animation once and moves the object, adding the deltaScreenY that
 * the rise tween writes. Without a Locator the countdown stands still too.
 */
namespace Quillmoor;

/// <summary>A short message that stands over a hero for a while, and then rises and fades.</summary>
public sealed class TemporalText : SceneComponent
{
    private const string Template = "UI2/TemporalText";
    private const float Lift = 15, Rise = 20, RiseDelaySeconds = .3f, AnimationSeconds = .5f, Height = 20;
    private const int FontSize = 24, OverBubbles = 500;

    public Label TargetLabel;
    public TemporalTextLocator? Locator;

    private float deltaScreenY;
    private float waitInS;

    /// <summary>Says where a text stands in the world.</summary>
    public abstract class TemporalTextLocator(LevelData? ownerLevel)
    {
        /// <summary>
        /// Read once, when the locator is made: a hero who changes level later still has the former
        /// one here.
        /// </summary>
        public LevelData? OwnerLevel { get; } = ownerLevel;

        public virtual bool IsHidden() => false;

        public abstract Vector3 GetWorldPosition();
    }

    /// <summary>Over a hero's head, or where that was last seen.</summary>
    public sealed class TemporalTextLocatorForHero(HeroData ownerHero) : TemporalTextLocator(ownerHero.Actor?.ContainingLevel)
    {
        private Vector3 lastKnownPos;

        /// <summary>
        /// With no actor the pattern fails and the text shows, as it does at reinforce level 0.
        /// </summary>
        public override bool IsHidden() => ownerHero is { ReinforceLevel.Level: not 0, Actor.Status.IsHidden: true };

        public override Vector3 GetWorldPosition()
        {
            if (ownerHero.Actor.Exists()) lastKnownPos = ownerHero.Actor.actionControl.boxConnector.IndicatorPos.Position;
            return lastKnownPos;
        }
    }

    /// <param name="waitInS">Game seconds until it begins to fade.</param>
    public static TemporalText Create(HeroData ownerHero, float waitInS, string message)
    {
        TemporalText text = Templates.Create<TemporalText>(Template, MainViewTargetGroupController.Instance!.InnView.Owner)!;
        text.Locator = new TemporalTextLocatorForHero(ownerHero);
        text.TargetLabel.Text = message;
        text.waitInS = waitInS;
        return text;
    }

    protected override void LateFrame()
    {
        if (Locator is null) return;
        // Switches the label's object and not Owner, which carries this component; the countdown
        // goes on while the text is hidden.
        TargetLabel.Owner.Active = !Locator.IsHidden();
        waitInS -= GameTime.Step;
        if (waitInS <= 0)
        {
            // Keeps the animation from starting again: a frame's step is too small to change
            // float.MaxValue.
            waitInS = float.MaxValue;
            StartAnimation();
        }

        Vector3 place = UiProcedure.WorldToMainRenderTextureRelative(Owner, ScreenType.Inn, Locator.GetWorldPosition());
        Owner.LocalPosition = place + Vector3.UnitY * (deltaScreenY + Lift);

        UiProcedure.SnapUiToOwnerLevel(Owner, Height, Locator.OwnerLevel);
    }

    private void StartAnimation()
    {
        Tween.Value(Owner, 0, Rise, AnimationSeconds, Clock.Game, rise => deltaScreenY = rise, Ease.InQuad).After(RiseDelaySeconds);
        // The end of the fade destroys the object and cuts off what is left of the rise, which
        // waits .3 of these .5 seconds before it begins.
        Tween.Fade(TargetLabel, 0, AnimationSeconds, Clock.Game, Ease.InQuad).Then(Owner.Destroy);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        TemporalText text = new();
        SceneObject label = Kit.Text("Message", FontSize, outline: 3).Into(out text.TargetLabel);
        text.TargetLabel.Depth = OverBubbles;
        return new(nameof(TemporalText)) { text, label };
    }
}
