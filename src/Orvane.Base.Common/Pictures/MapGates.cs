using System.Numerics;

namespace Orvane.Base.Common.Pictures;

/// <summary>Where the maps have the gates of their dungeons, and the game plants its flags: from the middle of the picture, y up.</summary>
public static class MapGates
{
    public static readonly Vector2[] Campaign = [new(-195, -360), new(190, -190), new(-200, 20), new(160, 210)];

    public static readonly Vector2[] Invasion = [new(-140, -330), new(150, -190), new(-150, -10), new(130, 150)];

    /// <summary>On the map of the campaign, kept free for their camp.</summary>
    public static readonly Vector2 InvadersMeadow = new(205, -420);
}
