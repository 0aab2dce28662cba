/*
 * Created gives each mesh body a mesh with its own colours, so the fading does not reach other
 * users of the shared mesh. EachFrame then writes one alpha into all of them and moves colorB
 * between 1 and 0, about 20 frames each way.
 */
namespace Quillmoor;

/// <summary>Lets a prop fade out and in again, by the colours of its own copies of its meshes.</summary>
public sealed class PropActorPulse : SceneComponent
{
    private const float StepEachFrame = .05f;
    private const int AlphaShift = 24;
    private const uint ColorBits = (1 << AlphaShift) - 1;

    private readonly List<Mesh> meshes = [];
    private float colorB = 1, colorBDelta = StepEachFrame;

    protected override void Created()
    {
        foreach (MeshBody body in Owner.FindAll<MeshBody>())
            if (body.Mesh is { } shared) meshes.Add(body.Mesh = shared.WithOwnColors());
    }

    protected override void EachFrame()
    {
        uint alpha = (uint)(Math.Clamp(colorB, 0, 1) * byte.MaxValue) << AlphaShift;
        foreach (Mesh mesh in meshes)
        {
            // Keeps the low 24 bits and replaces the top byte: colorB .5 gives alpha 127.
            foreach (ref uint color in mesh.Colors.AsSpan()) color = color & ColorBits | alpha;
            mesh.ColorsChanged();
        }

        if (colorB >= 1) colorBDelta = -StepEachFrame;
        else if (colorB <= 0) colorBDelta = StepEachFrame;
        colorB += colorBDelta;
    }
}
