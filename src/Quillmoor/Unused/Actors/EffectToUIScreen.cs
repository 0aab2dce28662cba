namespace Quillmoor;

/// <summary>Draws the effects below it over all widgets of their panel.</summary>
public sealed class EffectToUIScreen : SceneComponent
{
    private const int Lead = 7000;

    protected override void Created()
    {
        foreach (Effect effect in Owner.FindAll<Effect>()) effect.Depth += Lead;
    }
}
