/*
 * Walks a figure along X between -Reach and Reach, with the walk clip running from Started on.
 */
namespace Quillmoor.Workbench.Gallery;

/// <summary>Walks its figure to and fro, the face half towards the viewer.</summary>
public sealed class Stroller : SceneComponent
{
    public const float Reach = 5.4f, Speed = 1.1f;

    public int Way = 1;

    protected override void Started()
    {
        ClipPlayer player = Owner.Find<ClipPlayer>()!;
        player.Play("Walk_01");
        player.SetTime("Walk_01", MathF.Abs(Owner.Position.X));
    }

    protected override void EachFrame()
    {
        // Testing X times Way turns only a figure that still heads outwards; one already coming
        // back keeps its way.
        if (Owner.Position.X * Way > Reach) Way = -Way;
        Owner.Position += new Vector3(Way * Speed * GameTime.Step, 0, 0);
        Owner.Angles = new(0, 180 - Way * 54, 0);
    }
}
