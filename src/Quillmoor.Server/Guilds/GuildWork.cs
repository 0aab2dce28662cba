namespace Quillmoor.Server.Guilds;

/// <summary>The raising of one floor. Whoever has started it is among its volunteers to the end.</summary>
internal sealed class GuildWork
{
    /// <summary>The moment at which the volunteers had their points.</summary>
    public UTCDateTime Updated { get; set; }

    public List<Volunteer> Volunteers { get; set; } = [];

    public Volunteer? Find(long userId) => Volunteers.Find(volunteer => volunteer.UserId == userId);

    /// <summary>The moment at which so many points are reached; never, if nobody works.</summary>
    public UTCDateTime End(int goal)
    {
        double lacking = goal - Volunteers.Sum(volunteer => volunteer.Points), speed = Volunteers.Sum(volunteer => volunteer.Speed);
        if (lacking <= 0) return Updated;
        return speed > 0 ? Updated.AddMinutes(lacking / speed) : UTCDateTime.MaxValue;
    }

    /// <summary>Books what has been done so far. Comes before every change of a speed.</summary>
    public void Bank(int goal, UTCDateTime now)
    {
        UTCDateTime end = End(goal);
        double minutes = ((end < now ? end : now) - Updated).TotalMinutes;
        foreach (Volunteer volunteer in Volunteers) volunteer.Points += (float)(volunteer.Speed * minutes);

        // Rounding must not take a finished work back.
        if (end <= now) Volunteers[0].Points += MathF.Ceiling(Math.Max(0, goal - Volunteers.Sum(volunteer => volunteer.Points)));
        Updated = now;
    }

    internal sealed class Volunteer
    {
        public long UserId { get; set; }

        public float Points { get; set; }

        /// <summary>Points a minute.</summary>
        public float Speed { get; set; }

        public int Accelerations { get; set; }
    }
}
