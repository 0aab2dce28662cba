namespace Quillmoor;

/// <summary>Lets the noises of a full inn take turns, those nearest to the camera first: each second a door opens or somebody gets a mug.</summary>
public sealed class HouseSounds
{
    private const double LeastPause = 3, MostPause = 9;

    private double nextTurn;
    private float nearest;
    private int turns;

    /// <summary>To be asked when something is about to be heard; a door that may be heard opening is heard closing too.</summary>
    /// <param name="nearness">The volume of its level, 1 before the camera.</param>
    public bool Admit(float nearness)
    {
        if (GameTime.RealNow < nextTurn && nearness <= nearest) return false;

        // Steps of the golden section, since an even pause would be heard as a beat.
        nextTurn = GameTime.RealNow + LeastPause + (MostPause - LeastPause) * (++turns * .6180339887 % 1);
        nearest = nearness;
        return true;
    }
}
