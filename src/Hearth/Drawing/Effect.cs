namespace Hearth;

/// <summary>Plays an effect recipe at the place of its object.</summary>
public sealed class Effect : SceneComponent
{
    private double time, stoppedAt = double.PositiveInfinity;
    private bool isPlaying;

    public EffectRecipe? Recipe { get; set; }

    public Clock Clock { get; set; }

    /// <summary>Starts by itself when the object first becomes active.</summary>
    public bool PlaysWhenCreated { get; set; } = true;

    /// <summary>Destroys its object when the last sprite is gone.</summary>
    public bool EndsWithObject { get; set; }

    /// <summary>True while anything can be seen of it.</summary>
    public bool IsAlive => isPlaying && Recipe is { } recipe
        && (recipe.Loops ? time - stoppedAt < recipe.Fade : time < recipe.Length);

    public void Play() => (time, stoppedAt, isPlaying) = (0, double.PositiveInfinity, true);

    /// <summary>A loop fades; what runs once runs on to its end.</summary>
    public void Stop() => stoppedAt = Math.Min(stoppedAt, time);

    /// <summary>Nothing is left at once.</summary>
    public void Clear() => isPlaying = false;

    public void Draw(EffectCanvas canvas)
    {
        if (!IsAlive || !IsStarted) return;
        canvas.Place = Owner.Matrix;
        canvas.Scale = Owner.WorldScale.Y;
        float strength = time <= stoppedAt ? 1 : 1 - (float)((time - stoppedAt) / Recipe!.Fade);
        Recipe!.Draw((float)(Recipe.Loops ? time % Recipe.Length : time), MathF.Max(0, strength), canvas);
    }

    protected internal override void Created()
    {
        if (PlaysWhenCreated && !isPlaying) Play();
    }

    protected internal override void EachFrame()
    {
        time += Clock == Clock.Game ? GameTime.Step : GameTime.RealStep;
        if (EndsWithObject && isPlaying && !IsAlive) Owner.Destroy();
    }
}
