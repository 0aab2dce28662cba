namespace Quillmoor;

/// <summary>Keeps the texts of a fight from lying on each other.</summary>
internal sealed class DamageTextSpacing
{
    private const float StepAside = 48, StepUp = 32, Gap = 1, Margin = 8;

    /// <summary>Where a dungeon's bars end, the meter of a boss among them; a text still rises a little.</summary>
    private const float BelowBars = 345;

    /// <summary>The places that a text tries, in steps from where it belongs. None is so far that it would seem to belong to another.</summary>
    private static readonly Vector2[] Places = [new(0, 0), new(0, 1), new(0, -1), new(1, 0), new(-1, 0), new(0, 2), new(1, 1), new(-1, 1), new(0, 3)];

    /// <summary>On the body itself, for one that has a sign overhead.</summary>
    private static readonly Vector2[] PlacesUnderSign = [new(0, -2), new(2, -2), new(-2, -2), new(0, -3), new(0, -4)];

    private readonly List<DamageTextBase> texts = [];

    /// <summary>They stay where they are, and texts find a place around them.</summary>
    public List<FingerKickNotiPositionControl> Signs { get; } = [];

    /// <summary>Moves a new text to a free place close by. Where there is none, those in its way go early.</summary>
    /// <param name="heading">Goes along, right above it.</param>
    public void Add(DamageTextBase text, DamageTextBase? heading)
    {
        if (heading is not null) texts.Remove(heading);
        Vector3 above = heading is null ? default : Vector3.UnitY * ((text.Extent.Y + heading.Extent.Y) / 2 + Gap);
        float widest = MathF.Max(text.Extent.X, heading?.Extent.X ?? 0), top = above.Y + (heading ?? text).Extent.Y / 2;
        bool hasBars = MainUiConnector.Instance.CurrentView == ScreenType.ScenarioDungeon;
        Vector2 most = new((InterfaceRoot.ReferenceWidth - widest) / 2 - Margin, hasBars ? BelowBars - top : float.MaxValue);
        Vector3 home = KeepInside(text.Owner.LocalPosition, most);
        text.Owner.LocalPosition = FindPlace(Places, amongTexts: true) ?? FindPlace(Places, amongTexts: false)
            ?? FindPlace(PlacesUnderSign, amongTexts: true) ?? FindPlace(PlacesUnderSign, amongTexts: false) ?? home;
        Settle(text);
        if (heading is null) return;
        heading.Owner.LocalPosition = text.Owner.LocalPosition + above;
        Settle(heading);

        Vector3? FindPlace(Vector2[] places, bool amongTexts)
        {
            foreach (Vector2 steps in places)
            {
                Vector3 place = KeepInside(home + new Vector3(steps.X * StepAside, steps.Y * StepUp, 0), most);
                if (IsFree(text.Extent, place, amongTexts) && (heading is null || IsFree(heading.Extent, place + above, amongTexts))) return place;
            }

            return null;
        }
    }

    public void Remove(DamageTextBase text) => texts.Remove(text);

    /// <summary>Whatever floats where a sign stands goes around it, on the shortest way out.</summary>
    public void MakeWay(Area sign)
    {
        foreach (DamageTextBase text in texts.FindAll(text => sign.Shared(text.Room) > 0))
        {
            // Its partner may have taken it along already.
            if (sign.Shared(text.Room) <= 0) continue;
            Area room = text.Partner is { } partner ? text.Room.Around(partner.Room) : text.Room;
            Vector2 needed = (sign.Size + room.Size) / 2, apart = room.Middle - sign.Middle;
            Vector2 way = new(MathF.CopySign(needed.X, apart.X) - apart.X, MathF.CopySign(needed.Y, apart.Y) - apart.Y);
            way *= MathF.Abs(way.X) < MathF.Abs(way.Y) ? Vector2.UnitX : Vector2.UnitY;
            Push(text, way);
            if (text.Partner is { } other) Push(other, way);
        }
    }

    /// <summary>Of two that meet there, the older goes early.</summary>
    private void Push(DamageTextBase text, Vector2 way)
    {
        text.Owner.LocalPosition += new Vector3(way, 0);
        foreach (DamageTextBase other in texts.FindAll(other => other != text && other != text.Partner && other.Room.Shared(text.Room) > 0))
            (texts.IndexOf(other) < texts.IndexOf(text) ? other : text).Remove();
    }

    private void Settle(DamageTextBase text)
    {
        while (FindInTheWay(text.Room) is { } older) older.Remove();
        texts.Add(text);
    }

    /// <summary>A body at the edge of the picture or in a tunnel would else lose half of its numbers.</summary>
    private static Vector3 KeepInside(Vector3 place, Vector2 most) =>
        new(Math.Clamp(place.X, -most.X, most.X), MathF.Min(place.Y, most.Y), place.Z);

    private bool IsFree(Vector2 extent, Vector3 place, bool amongTexts)
    {
        Area wanted = new(place.X, place.Y + DamageTextBase.Rise / 2, extent.X, extent.Y + DamageTextBase.Rise);
        foreach (FingerKickNotiPositionControl sign in Signs)
            if (sign.Shown.Shared(wanted) > 0) return false;
        return !amongTexts || FindInTheWay(new(place.X, place.Y, extent.X, extent.Y)) is null;
    }

    private DamageTextBase? FindInTheWay(Area room)
    {
        foreach (DamageTextBase text in texts)
            if (text.Room.Shared(room) > 0) return text;
        return null;
    }
}
