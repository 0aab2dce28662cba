/*
 * Keeps a button at a hero's indicator point and counts its time down in each late frame. The
 * object is destroyed once the timer runs out or the hero's actor is gone; otherwise it is moved,
 * and UpdateBase gives a subclass its turn. The hero and a positive timer must be set before the
 * first LateFrame, because a timer left at 0 ends the object there.
 */
namespace Quillmoor;

/// <summary>A labelled button that follows a hero's head for a few seconds. Its maker sets the hero, the text and the timer.</summary>
public class HeroPickingIndicator : SceneComponent
{
    public const string Template = "UI2/PickingIndicator/HeroPickingIndicator";

    private const int Width = 170, Height = 54;

    public Label ButtonLabel;
    public HeroData? OwnerHero;
    public float DeathTimerInS;

    /// <summary>
    /// An override changes what ResetDeathTimer restores; a timer already running keeps its value.
    /// </summary>
    public virtual float GetDeathTimeInS() => 3;

    public void ResetDeathTimer() => DeathTimerInS = GetDeathTimeInS();

    public void SetLabelText(string text) => ButtonLabel.Text = text;

    public void RemoveIndicator() => Owner.Destroy();

    public virtual void OnButtonClicked() => LoggerQM.Log($"[Pick] Hero({OwnerHero?.InstanceID}) is clicked");

    protected virtual void UpdateBase() { }

    protected override void LateFrame()
    {
        DeathTimerInS -= GameTime.Step;
        if (DeathTimerInS <= 0 || OwnerHero?.Actor is not { } body || !body.Exists())
        {
            RemoveIndicator();
            return;
        }

        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, body.actionControl.boxConnector.IndicatorPos.Position);
        UpdateBase();
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        HeroPickingIndicator indicator = new();
        return new(nameof(HeroPickingIndicator))
        {
            indicator,
            Kit.Button("Button", Width, Tone.Honey, indicator.OnButtonClicked, height: Height).At(0, Height / 2f).Into(out indicator.ButtonLabel),
        };
    }
}
