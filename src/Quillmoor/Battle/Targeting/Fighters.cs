using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>What the rules of targets and skills ask of a body.</summary>
public static class Fighters
{
    /// <summary>False also for none, and for a body that is gone.</summary>
    public static bool IsLiving([NotNullWhen(true)] this HeroActor? actor) => actor.Exists() && actor.AmIAlive;

    /// <summary>Living, and not one who still waits for its wave.</summary>
    public static bool IsFighting([NotNullWhen(true)] this HeroActor? actor) => actor.IsLiving() && actor.Status.IsInBattle;

    extension(HeroActor actor)
    {
        /// <summary>A monster, or a hero of the other party in an arena.</summary>
        public bool IsEnemy => actor.HeroData.FoeType == ActorFoeType.Enemy;

        public bool IsInTrainingRoom => actor.ContainingLevel is { IsTrainingRoomLevel: true };

        public float HpRatio => actor.HeroData.Parameters.HealthRatio;

        /// <summary>The level's own list; whoever is no enemy counts as a friend. Null outside a level.</summary>
        public List<HeroActor>? OwnSide => actor.IsEnemy ? actor.ContainingLevel?.EnemyActors : actor.ContainingLevel?.FriendActors;

        /// <summary>The other of the level's two lists.</summary>
        public List<HeroActor>? OtherSide => actor.IsEnemy ? actor.ContainingLevel?.FriendActors : actor.ContainingLevel?.EnemyActors;

        /// <summary>The box at which projectiles and hit effects aim.</summary>
        public ActorHitBox? FirstHitBox => actor.actionControl.boxConnector.HitBoxes is [var first, ..] ? first : null;

        public Vector3 HitPosition => actor.FirstHitBox?.Owner.Position ?? actor.Position;

        /// <summary>Who has put the first debuff on the body.</summary>
        public HeroActor? Provoker => actor.buffControl.DebuffList is [var first, ..] ? first.attacker : null;
    }
}
