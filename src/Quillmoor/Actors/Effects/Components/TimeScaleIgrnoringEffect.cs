namespace Quillmoor;

/// <summary>Lets the effects and clips below it play on in a pause. Effects whose recipe says "screen" do so by themselves.</summary>
public sealed class TimeScaleIgrnoringEffect : SceneComponent
{
    protected override void Created()
    {
        foreach (Effect effect in Owner.FindAll<Effect>()) effect.Clock = Clock.Real;
        foreach (ClipPlayer player in Owner.FindAll<ClipPlayer>()) player.Clock = Clock.Real;
    }
}
