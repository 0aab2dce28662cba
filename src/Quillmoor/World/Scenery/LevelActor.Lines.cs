namespace Quillmoor;

public partial class LevelActor
{
    /// <summary>Where guests stand in line, the first one in front.</summary>
    public List<SceneObject> Line { get; } = [];

    public List<bool> LineReservation { get; } = [];

    public void LoadReservationLineData()
    {
        foreach (SceneObject place in Owner.FindObjects(name => name.StartsWith("Line_", StringComparison.Ordinal), inactive: false))
        {
            Line.Add(place);
            LineReservation.Add(false);
        }
    }

    /// <summary>The first free place; null when there is none.</summary>
    public SceneObject? ReserverLine()
    {
        int free = LineReservation.IndexOf(false);
        if (free < 0) return null;
        LineReservation[free] = true;
        return Line[free];
    }

    public void FreeLine(SceneObject seat)
    {
        int place = Line.IndexOf(seat);
        if (place >= 0) LineReservation[place] = false;
    }
}
