/*
 * Moves its owner sideways at a constant speed. Once it passes LeftLimit or RightLimit, EachFrame
 * has Start draw a new direction, speed and height, and sets the cloud in at the edge it will
 * drift away from. Init gives it its first speed and a random place between the limits.
 */
namespace Quillmoor;

/// <summary>Drifts across the map, and comes back at another height.</summary>
public sealed class UiScenarioWorldMapCloud : SceneComponent
{
    private const int RightLimit = 360, UpLimit = 300, DownLimit = -450;
    private const int SlowestAtFirst = 30, SlowestLater = 10, SpeedLimit = 50;
    private const float Alpha = 150 / 255f;

    public Sprite Cloud;

    /// <summary>Negative to the left.</summary>
    private float velocity;

    /// <summary>
    /// One cloud's width further out than the right limit: a width of 100 gives -460.
    /// </summary>
    private int LeftLimit => -RightLimit - Cloud.Width;

    private static Random Random => Game.RandomGenerator;

    public void Init()
    {
        Cloud.Alpha = Alpha;
        Start(SlowestAtFirst);
        MoveTo(Random.Next(LeftLimit, RightLimit));
    }

    protected override void EachFrame()
    {
        float x = Owner.LocalPosition.X + velocity * GameTime.Step;
        if (x < LeftLimit || x > RightLimit)
        {
            Start(SlowestLater);
            x = velocity > 0 ? LeftLimit : RightLimit;
        }

        MoveTo(x);
    }

    private void Start(int slowest)
    {
        // The upper bound is exclusive, so the first speeds run from 30 to 49.
        velocity = (Random.Next(2) == 0 ? -1 : 1) * Random.Next(slowest, SpeedLimit);
        Owner.LocalPosition = Owner.LocalPosition with { Y = Random.Next(DownLimit, UpLimit) };
    }

    private void MoveTo(float x) => Owner.LocalPosition = Owner.LocalPosition with { X = x };
}
