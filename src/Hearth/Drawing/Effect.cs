namespace Hearth;

/// <summary>
/// Plays an effect recipe at the place of its object. Below the interface's root it stands among the widgets, one unit of the recipe for one of its
/// object.
/// </summary>
public sealed class Effect : SceneComponent, IInterfaceDrawn
{
    private static readonly EffectCanvas Flat = new();
    private double time, stoppedAt = double.PositiveInfinity;
    private bool isPlaying;

    public EffectRecipe? Recipe { get; set; }

    public Clock Clock { get; set; }

    /// <summary>Multiplies the colours of the recipe.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Order among the widgets of its panel.</summary>
    public int Depth { get; set; }

    /// <summary>Starts by itself when the object first becomes active.</summary>
    public bool PlaysWhenCreated { get; set; } = true;

    /// <summary>Destroys its object when the last sprite is gone.</summary>
    public bool EndsWithObject { get; set; }

    /// <summary>True while anything can be seen of it.</summary>
    public bool IsAlive => isPlaying && Recipe is { } recipe
        && (recipe.Loops ? time - stoppedAt < recipe.Fade : time < recipe.Length);

    public void Play()
    {
        time = 0;
        stoppedAt = double.PositiveInfinity;
        isPlaying = true;
    }

    /// <summary>A loop fades; what runs once runs on to its end.</summary>
    public void Stop() => stoppedAt = Math.Min(stoppedAt, time);

    /// <summary>Nothing is left at once.</summary>
    public void Clear() => isPlaying = false;

    public void Draw(EffectCanvas canvas) => Draw(canvas, Owner.Matrix, Owner.WorldScale.Y);

    public void Draw(QuadCanvas canvas)
    {
        Flat.Clear();
        Draw(Flat, Matrix4x4.Identity, 1);
        foreach (ref readonly EffectSprite sprite in Flat.Sprites)
        {
            (Vector3 side, Vector3 top) = sprite.Reach(Vector3.UnitX, Vector3.UnitY);
            (Vector2 from, Vector2 to) = EffectCells.Place(sprite.Cell);
            uint color = sprite.Premultiplied;
            QuadCorner Corner(Vector3 at, float x, float y) => new(new(at.X, at.Y), new(x, y), color);
            canvas.Add(EffectCanvas.Sheet, Corner(sprite.At - side + top, from.X, from.Y), Corner(sprite.At + side + top, to.X, from.Y),
                Corner(sprite.At + side - top, to.X, to.Y), Corner(sprite.At - side - top, from.X, to.Y));
        }
    }

    private void Draw(EffectCanvas canvas, in Matrix4x4 place, float scale)
    {
        if (!IsAlive || !IsStarted) return;
        canvas.Place = place;
        canvas.Scale = scale;
        canvas.Tint = Tint;
        float strength = time <= stoppedAt ? 1 : 1 - (float)((time - stoppedAt) / Recipe!.Fade);
        try { Recipe!.Draw((float)(Recipe.Loops ? time % Recipe.Length : time), MathF.Max(0, strength), canvas); }
        catch (Exception error)
        {
            Log.Exception(error);
            Clear();
        }
    }

    protected internal override void Created()
    {
        if (PlaysWhenCreated && !isPlaying) Play();
    }

    protected internal override void Activated() => Pictures.Enlist(this);

    protected internal override void Deactivated() => Pictures.Remove(this);

    protected internal override void EachFrame()
    {
        time += Clock == Clock.Game ? GameTime.Step : GameTime.RealStep;
        if (EndsWithObject && isPlaying && !IsAlive) Owner.Destroy();
    }
}
