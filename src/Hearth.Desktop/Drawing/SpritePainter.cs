/*
 * Gathers the quads of one view into a single corner array, shadows first and effects behind them,
 * and draws either range from one upload. Begin must run first for each view: it takes the
 * camera's axes, eye and floor, resets both counts and fills the stream. DrawShadows and
 * DrawEffects then only pick their range, so bodies can be drawn between them.
 */
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>Draws the blob shadows and effects of one view, each in one batch. Premultiplied colours let a sprite give light or paint over.</summary>
internal sealed class SpritePainter
{
    private const float ShadowHeight = .02f;
    private static readonly Color Shadow = Color.Of(0x3B2140, .42f);
    private readonly ShaderProgram program = new(Shaders.QuadVertex, Shaders.QuadFragment);
    private readonly QuadStream<Corner> stream = new(new(3, Rlgl.FLOAT, 0), new(2, Rlgl.FLOAT, 12), new(4, Rlgl.UNSIGNED_BYTE, 20));
    private Corner[] corners = new Corner[1024];
    private int shadows, effects;
    private Vector3 right, up, eye;
    private float floor;

    /// <summary>
    /// The fields lie at bytes 0, 12 and 20, as the stream's attributes name them; reordering them
    /// here means changing those offsets too.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Corner
    {
        public Vector3 At;
        public Vector2 Texture;
        public uint Color;
    }

    public void Begin(View view)
    {
        right = view.Camera.Owner.Right;
        up = view.Camera.Owner.Up;
        eye = view.Camera.Eye;
        floor = view.Camera.Floor + ShadowHeight;
        shadows = effects = 0;
        for (int i = view.SceneryCount; i < view.Bodies.Count; i++)
            if (view.Bodies[i] is { ShadowWidth: > 0 } body) AddShadow(body);
        // Shadows must be complete by now, since effects are numbered from where they end.
        foreach (ref readonly EffectSprite sprite in view.Effects.Sprites) Add(sprite, shadows + effects++);
        if (shadows + effects > 0) stream.Fill(corners.AsSpan(0, (shadows + effects) * 4));
    }

    public void DrawShadows(in Matrix4x4 toClip) => Draw(0, shadows, toClip);

    public void DrawEffects(in Matrix4x4 toClip) => Draw(shadows, effects, toClip);

    private void Draw(int first, int count, in Matrix4x4 toClip)
    {
        if (count == 0 || EffectCanvas.Sheet is null || GpuTexture.Of(EffectCanvas.Sheet) is not { } sheet) return;
        sheet.Use(mayShrink: true);
        program.Use();
        Gl.Set(program["toClip"], toClip);
        // Quads may face either way and must not hide each other by depth; both settings are put
        // back for the bodies drawn afterwards.
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        stream.Draw(first, count);
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
    }

    private void AddShadow(MeshBody body)
    {
        float alpha = body.DrawnMaterial?.Tint.A ?? 0;
        EffectSprite sprite = new()
        {
            At = body.Owner.Position + new Vector3(0, ShadowHeight, 0),
            Size = body.ShadowWidth / 2 * MathF.Abs(body.Owner.WorldScale.X),
            Tall = 1,
            Cell = EffectCells.Dot,
            Color = Shadow.WithAlpha(Shadow.A * alpha),
            Flat = true,
        };
        Add(sprite, shadows++);
    }

    private void Add(in EffectSprite sprite, int index)
    {
        // One doubling is enough, as index grows by one a call: 1024 corners hold 256 sprites, and
        // index 256 makes it 2048.
        if (corners.Length < (index + 1) * 4) Array.Resize(ref corners, corners.Length * 2);
        (Vector3 side, Vector3 top) = sprite.Flat ? sprite.Reach(Vector3.UnitX, Vector3.UnitZ) : sprite.Reach(right, up);
        (Vector2 from, Vector2 to) = EffectCells.Place(sprite.Cell);
        uint color = sprite.Premultiplied;
        Vector3 at = sprite.At;
        if (sprite.Cell == EffectCells.Beam) StandOnFloor(ref at, ref top);
        else if (!sprite.Flat && at.Y > floor) RaiseToFloor(ref at, ref side, ref top);
        Span<Corner> quad = corners.AsSpan(index * 4, 4);
        quad[0] = new() { At = at - side + top, Texture = from, Color = color };
        quad[1] = new() { At = at + side + top, Texture = new(to.X, from.Y), Color = color };
        quad[2] = new() { At = at + side - top, Texture = to, Color = color };
        quad[3] = new() { At = at - side - top, Texture = new(from.X, to.Y), Color = color };
    }

    /// <summary>A beam rises out of the floor, and its foot is soft: it begins where the floor would cut it off.</summary>
    private void StandOnFloor(ref Vector3 at, ref Vector3 top)
    {
        // The share of the height below the floor: with floor 0, at.Y 1 and top.Y 2 it is (0 - 1 +
        // 2) / 4 = .25, so the middle rises to 1.5 and the half height shrinks to 1.5. A level top
        // divides by zero, which the range test below turns away.
        float hidden = (floor - at.Y + MathF.Abs(top.Y)) / (2 * MathF.Abs(top.Y));
        if (hidden is not (> 0 and < 1)) return;
        at += top * (MathF.Sign(top.Y) * hidden);
        top *= 1 - hidden;
    }

    /// <summary>Brings a sprite so much nearer to the eye, and makes it smaller, that the picture stays the same.</summary>
    private void RaiseToFloor(ref Vector3 at, ref Vector3 side, ref Vector3 top)
    {
        float lowest = at.Y - MathF.Abs(side.Y) - MathF.Abs(top.Y);
        if (lowest >= floor) return;
        // Shrinking towards the eye by this share lifts the lowest point just to the floor: lowest
        // -2, floor 0 and eye.Y 10 give 2 / 12.
        float part = (floor - lowest) / (eye.Y - lowest);
        at = Vector3.Lerp(at, eye, part);
        side *= 1 - part;
        top *= 1 - part;
    }
}
