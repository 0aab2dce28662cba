/*
 * Moves the part of a texture that is shown, so that a gleam crosses the icon, rests and starts
 * again. Show starts the endless sweep, or leaves that to Activated when the object is not yet
 * active; Hide stops it.
 */
namespace Quillmoor;

/// <summary>Lets a gleam run over the icon of the finest gear.</summary>
public sealed class PrismControl : SceneComponent
{
    private const string Gleam = "UI_img_itemslot_p2";
    private const float AnimDuration = .8f, IdleDuration = 1, MoveDistance = 2, MoveInitPos = -1;

    public UITexture PrismTexture;
    public SceneObject Contents;
    private FrameTask? prismAnim;

    public void Show()
    {
        Contents.Active = true;
        DestroyAnimation();
        InitPrismPosition();
        if (ActiveInTree) prismAnim = RunPausing(Sweep());
    }

    public void Hide()
    {
        Contents.Active = false;
        DestroyAnimation();
    }

    public void DestroyAnimation()
    {
        prismAnim?.Stop();
        // Activated takes null to mean that no sweep has been started, so a stopped task must not
        // stay here.
        prismAnim = null;
    }

    public void InitPrismPosition() => MoveTo(MoveInitPos);

    protected override void Activated()
    {
        if (Contents.Active && prismAnim is null) Show();
    }

    private void MoveTo(float y) => PrismTexture.Part = PrismTexture.Part with { Y = y };

    private IEnumerator<Wait> Sweep()
    {
        if (PrismTexture.Texture is null) Game.TextureResourceManager.SetTexture(PrismTexture, Gleam);
        while (true)
        {
            for (float time = 0; time < AnimDuration; time += GameTime.Step)
            {
                // Y runs from -1 towards 1: at .4 of .8 seconds it is -1 + 2 * .4 / .8 = 0.
                MoveTo(MoveInitPos + MoveDistance * time / AnimDuration);
                yield return Wait.Frame;
            }

            InitPrismPosition();
            yield return Wait.Seconds(IdleDuration);
        }
    }
}
