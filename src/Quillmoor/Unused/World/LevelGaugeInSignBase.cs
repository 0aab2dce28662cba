/*
 * Shows progress at a level's sign and blinks the sign as a warning. Init finds the sign and notes
 * its ordinary colours, which Reset later restores, so it has to run first. LateFrame keeps the
 * gauge at the sign's place on screen and, between WarningBegin and WarningStop, drives
 * CheckMaxWarning.
 */
namespace Quillmoor;

/// <summary>A gauge that stands at a level's sign, and can make the sign blink.</summary>
public class LevelGaugeInSignBase : SceneComponent
{
    private const float BlinkStep = .1f, BlinkStepInS = .05f;

    /// <summary>Scenery has no ink edge that could blink, so the whole board is lit.</summary>
    private static readonly Color WarningLight = new(1.5f, .9f, .8f);

    public ProgressBar ProgressBar;
    public Widget? Background;

    private SceneObject? posObj;
    private MeshBody? signObjRenderer;
    private Color ordinaryGaugeColor, ordinarySignColor;
    private float lobbySignAlpha, alphaDelta = BlinkStep, maxWarningTimeElapsed;
    private bool isWarning;

    public void Init(LevelActor level)
    {
        SetEnable(true);
        ProgressBar.Value = 0;
        ordinaryGaugeColor = ProgressBar.Foreground?.Color ?? Color.White;
        posObj = level.BoxConnector.MainSignUiPositionObject;
        signObjRenderer = level.BoxConnector.MainSign?.Get<MeshBody>();
        ordinarySignColor = signObjRenderer?.Material.Tint ?? Color.White;
    }

    public void UpdateProgress(float cur, float max)
    {
        // A max of 0 would give infinity or NaN, so the bar keeps its last value.
        if (max == 0) LoggerQM.Error("max is 0");
        else ProgressBar.Value = cur / max;
    }

    public void WarningBegin() => isWarning = true;

    /// <summary>
    /// Ends the steps but leaves the tint as last mixed, until Reset.
    /// </summary>
    public void WarningStop() => isWarning = false;

    public virtual void Reset()
    {
        ProgressBar.Foreground?.Color = ordinaryGaugeColor;
        signObjRenderer?.Material.Tint = ordinarySignColor;
        ProgressBar.Value = 0;
    }

    public void SetEnable(bool flag)
    {
        ProgressBar.Foreground?.Enabled = flag;
        Background?.Enabled = flag;
    }

    /// <summary>One step of the blinking.</summary>
    protected virtual void CheckMaxWarning()
    {
        // Turns round at either end: about ten steps of .1 up and ten down, so roughly a second
        // for a whole blink at best. Rounding can carry the sum slightly past an end, hence the
        // clamp below.
        if (lobbySignAlpha >= 1) alphaDelta = -BlinkStep;
        else if (lobbySignAlpha <= 0) alphaDelta = BlinkStep;
        lobbySignAlpha += alphaDelta;
        signObjRenderer?.Material.Tint = Color.Mix(ordinarySignColor, WarningLight, Math.Clamp(lobbySignAlpha, 0, 1));
    }

    protected override void LateFrame()
    {
        if (posObj.Exists()) Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, posObj.Position);
        // Time adds up only during a warning, and a long frame still makes just one step.
        if (!isWarning || (maxWarningTimeElapsed += GameTime.Step) < BlinkStepInS) return;
        maxWarningTimeElapsed = 0;
        CheckMaxWarning();
    }
}
