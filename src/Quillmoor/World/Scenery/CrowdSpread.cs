using System.Runtime.InteropServices;

namespace Quillmoor;

/// <summary>Shows fighters who stand inside each other a little apart, so that each can be seen and tapped. Their places in the fight stay.</summary>
public sealed class CrowdSpread : SceneComponent
{
    /// <summary>Who stands behind another looks out over it, so depth parts two less than width does.</summary>
    private const float DepthParts = .6f;

    /// <summary>Arms and weapons reach beyond a body's radius.</summary>
    private const float Reach = 1.15f;

    /// <summary>In parts of a body's radius: further away it would strike the air.</summary>
    private const float MostAside = 1.1f;

    private const float PushPerSecond = 10, ReturnPerSecond = 1, MostPerSecond = 1.5f, Unseen = .005f;

    public LevelActor levelActor;

    private readonly List<Spot> spots = [];

    private struct Spot
    {
        public SceneObject Body;
        public Vector2 At, Push;
        public float Radius;
        public bool IsFriend, IsAlive, IsDuelling;
    }

    protected override void LateFrame()
    {
        if (levelActor.LvData is not { } level || GameTime.Step == 0) return;
        spots.Clear();
        Add(level.FriendActors, isFriend: true);
        Add(level.EnemyActors, isFriend: false);
        Span<Spot> all = CollectionsMarshal.AsSpan(spots);
        for (int first = 0; first < all.Length; first++)
            for (int second = first + 1; second < all.Length; second++) Part(ref all[first], ref all[second]);
        foreach (ref readonly Spot spot in all) Shift(spot, levelActor.BoxConnector.PropMatrix);
    }

    private void Add(List<HeroActor> bodies, bool isFriend)
    {
        foreach (HeroActor body in bodies)
        {
            if (!body.Exists()) continue;
            Vector3 at = body.Position + body.Owner.Aside;
            float radius = body.HeroActorSpec.BodyRadius;
            spots.Add(new()
            {
                Body = body.Owner,
                At = new(at.X, at.Z * DepthParts),
                Radius = radius,
                IsFriend = isFriend,
                IsAlive = body.AmIAlive,
                IsDuelling = body.Status.IsPvP,
            });
        }
    }

    /// <summary>
    /// The player watches the party, so monsters make way for heroes; among their own the smaller yield more. Rivals in the arena are as tall as
    /// those before them and seen only beside them, so both sides step aside.
    /// </summary>
    private static void Part(ref Spot a, ref Spot b)
    {
        Vector2 way = b.At - a.At;
        bool areRivals = a.IsFriend != b.IsFriend && a.IsDuelling && b.IsDuelling;
        if (areRivals) way.Y *= DepthParts;
        float needed = (a.Radius + b.Radius) * Reach, distance = way.Length();
        if (distance >= needed || !a.IsAlive || !b.IsAlive) return;
        Vector2 sidewards = areRivals ? new(way.X < 0 ? -1 : 1, 0)
            : distance < .01f ? Vector2.UnitX : Vector2.Normalize(way with { Y = way.Y * DepthParts });
        Vector2 push = sidewards * (needed - distance);
        float share = a.IsFriend == b.IsFriend || areRivals ? b.Radius / (a.Radius + b.Radius) : b.IsFriend ? 1 : 0;
        a.Push -= push * share;
        b.Push += push * (1 - share);
    }

    /// <summary>Nobody who stands in sight is shown behind the scenery.</summary>
    private static void Shift(in Spot spot, LevelActorPropMatrix? grid)
    {
        Vector3 aside = spot.Body.Aside;
        if (spot.Push == default && aside.Length() < Unseen)
        {
            spot.Body.Aside = default;
            return;
        }

        Vector3 speed = new Vector3(spot.Push.X, 0, spot.Push.Y) * PushPerSecond - aside * ReturnPerSecond;
        Vector3 next = Limit(aside + Limit(speed, MostPerSecond) * GameTime.Step, spot.Radius * MostAside), place = spot.Body.Position;
        if (grid?.IsInSight(place) == true && !grid.IsInSight(place + next))
            next = grid.IsInSight(place + aside) ? aside : aside - Limit(aside, MostPerSecond * GameTime.Step);
        spot.Body.Aside = next;
    }

    private static Vector3 Limit(Vector3 vector, float length) => vector.LengthSquared() > length * length ? Maths.Unit(vector) * length : vector;
}
