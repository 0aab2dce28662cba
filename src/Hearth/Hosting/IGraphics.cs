namespace Hearth;

/// <summary>What one camera shows in this picture.</summary>
public sealed class View
{
    public Camera Camera = null!;

    /// <summary>Bodies in view, scenery first.</summary>
    public readonly List<MeshBody> Bodies = [];

    /// <summary>How many of the bodies, from the first on, are scenery.</summary>
    public int SceneryCount;

    public readonly EffectCanvas Effects = new();

    /// <summary>What the host keeps for it.</summary>
    public object? Handle;
}

/// <summary>A corner of an interface quad, in reference units from the middle, y up; the colour is premultiplied.</summary>
public record struct QuadCorner(Vector2 At, Vector2 Texture, uint Color);

/// <summary>Quads in a row that share a texture; none stands for white. First and Count are numbers of quads.</summary>
public readonly record struct QuadBatch(Texture? Texture, int First, int Count);

/// <summary>Draws what the engine has put in order. Called on the main thread, once a picture, views first.</summary>
public interface IGraphics
{
    void DrawView(View view);

    /// <summary>Four corners a quad: upper left, upper right, lower right, lower left.</summary>
    void DrawInterface(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches);

    void Release(Texture texture);
}
