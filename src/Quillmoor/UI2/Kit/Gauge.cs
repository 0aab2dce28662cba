namespace Quillmoor;

/// <summary>Moves a gauge's fill towards the value of its progress bar; what was lost stays for a moment in butter.</summary>
public sealed class Gauge : SceneComponent
{
    private const float FollowSeconds = .25f, LostSeconds = .4f;

    public Sprite Fill, Lost;
    private float from, to = -1;
    private double since;

    /// <summary>Shows the value at once, for a gauge that now stands for something else.</summary>
    public void Snap()
    {
        from = to = Owner.Get<ProgressBar>()!.Value;
        Fill.FillAmount = to;
        Lost.FillAmount = 0;
    }

    protected override void EachFrame()
    {
        if (Owner.Get<ProgressBar>() is not { } bar) return;
        if (to != bar.Value)
        {
            from = to < 0 ? bar.Value : Fill.FillAmount;
            to = bar.Value;
            since = GameTime.RealNow - GameTime.RealStep;   // or one that changes in every frame would never move
            Lost.FillAmount = from > to ? MathF.Max(from, Lost.FillAmount) : 0;
        }

        float time = (float)(GameTime.RealNow - since), left = MathF.Pow(1 - MathF.Min(1, time / FollowSeconds), 3);
        Fill.FillAmount = to + (from - to) * left;
        if (time >= LostSeconds) Lost.FillAmount = 0;
    }
}
