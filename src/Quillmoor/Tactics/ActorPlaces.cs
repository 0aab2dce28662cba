namespace Quillmoor;

/// <summary>The places of the level that a body is in. Each is null outside a level, and in a level that has no such place.</summary>
public static class ActorPlaces
{
    extension(HeroActor actor)
    {
        public LevelActor? Scenery => actor.ContainingLevel?.LvRendering;

        public LevelActorPropMatrix? Grid => actor.Scenery?.BoxConnector.PropMatrix;

        public LevelFeatureDoor? Doors => actor.Scenery?.GetFeature<LevelFeatureDoor>(LevelFeatureType.Door);

        public LevelFeatureBasicTwoState? Seats => actor.Feature(LevelFeatureType.Sit);

        /// <summary>Its place in the formation. Who has none takes the first; who is one too many, the last.</summary>
        public SceneObject? Home
        {
            get
            {
                LevelActorBoxConnector? points = actor.Scenery?.BoxConnector;
                List<SceneObject>? homes = actor.HeroData.FoeType == ActorFoeType.Friend ? points?.PcPositions : points?.EnemyPositions;
                return homes is [_, ..] ? homes[Math.Clamp(actor.FormationIndex, 0, homes.Count - 1)] : null;
            }
        }

        public LevelFeatureBasicTwoState? Feature(LevelFeatureType type) => actor.Scenery?.GetFeature<LevelFeatureBasicTwoState>(type);

        public bool IsAt(Vector3 position) => Maths.Same(actor.Position, position);

        /// <summary>False if the level has no such seat, or somebody holds it.</summary>
        public bool ReserveSeat(int index)
        {
            if (actor.Seats is not { } seats || !seats.IsFree(index)) return false;
            seats.SetHolder(index, actor);
            actor.SeatIndex = index;
            return true;
        }
    }

    extension(LevelFeatureBasicTwoState places)
    {
        public bool HasFree
        {
            get
            {
                for (int i = 0; i < places.EventStates.Count; i++)
                    if (places.IsFree(i)) return true;
                return false;
            }
        }

        /// <summary>Whether there is a place of that number, with both of its points.</summary>
        public bool Has(int index) => places.EventInits.ElementAtOrDefault(index) is not null && places.EventMains[index] is not null;

        public bool IsFree(int index) => places.Has(index) && places.EventStates[index] is null;
    }
}
