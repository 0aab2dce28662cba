namespace Quillmoor;

/// <summary>A tap on a monster is a blow of the player's own body, which stands unseen at the camera for that moment.</summary>
public static class FingerKickProcedure
{
    /// <summary>Kicks the nearest living enemy. The finger goes through friends.</summary>
    /// <param name="hits">Near to far.</param>
    /// <param name="signed">Whose sign the finger touches.</param>
    public static void CheckFingerKick(List<Hit> hits, HeroActor? signed = null)
    {
        if (signed is not null)
        {
            FingerKick(signed, signed.actionControl.boxConnector.IndicatorPos.Position);
            return;
        }

        foreach (Hit hit in hits)
        {
            PickingHitBox? box = hit.Collider.Owner.Get<PickingHitBox>();
            if (box is not { Type: PickingObjectType.HeroActor, AttachedActor: { Status.IsPickable: true } body }) continue;
            if (body.ContainingLevel is not { IsLevelForCombat: true } || IsFingerBlockedByDungeonType(body)) return;
            if (body is not { AmIAlive: true, HeroData.FoeType: ActorFoeType.Enemy }) continue;
            FingerKick(body, hit.Point);
            return;
        }
    }

    public static bool IsFingerBlockedByDungeonType(HeroActor body) =>
        ModuleDungeonPlayingUIBase.Of(body.ContainingLevel) is null
            or { CurrentStage.StageSpec.Type: StageType.Pvp, BattleUIController.AutoBattleFlag: true };

    /// <summary>Not in a cut-scene, nor when the fight is over.</summary>
    public static bool IsOffered(HeroActor enemy) => !IsFingerBlockedByDungeonType(enemy) && GaugeOf(enemy) is { IsShown: true };

    /// <summary>The great blow, which taps can break. Of several the first, until one has begun.</summary>
    public static SkillSpec? BlowOf(HeroActor enemy) => enemy.CurrentSkillSpec is { UsePickingCancel: true } begun ? begun : BlowOf(enemy.HeroData);

    public static SkillSpec? BlowOf(HeroData enemy) => enemy.HeroSkill.ActiveSkillRows
        .FirstOrDefault(static skill => skill is { Type: SkillType.Active, UsePickingCancel: true });

    /// <summary>How many more taps break what the enemy has begun.</summary>
    public static int TapsLeft(HeroActor enemy) => Math.Max(0, (BlowOf(enemy)?.PickingCountToCancel ?? 0) - enemy.PickingCount);

    public static void FingerKick(HeroActor enemy, Vector3 hitPoint)
    {
        if (GaugeOf(enemy)?.CanUse() != true) return;
        enemy.Pick();
        if (enemy.HeroData.HeroSpec.UniqueName == BombGoblinActorControl.BombGoblinName) FingerKickOnBombGoblin(enemy, hitPoint);
        else if (enemy.ContainingLevel!.Status.IsSectionInBattle && enemy.Status.IsInBattle) FingerKickOnEnemies(enemy, hitPoint);
    }

    private static FingerKickGaugeControl? GaugeOf(HeroActor enemy) => ModuleDungeonPlayingUIBase.Of(enemy.ContainingLevel)?.FingerKickGauge;

    private static void FingerKickOnEnemies(HeroActor enemy, Vector3 hitPoint) =>
        Kick(enemy, hitPoint, user => user.skillHandler.HeroActor_SkillHandler());

    /// <summary>Does no damage; enough taps set the bomb off.</summary>
    private static void FingerKickOnBombGoblin(HeroActor goblin, Vector3 hitPoint)
    {
        if (!goblin.HasPickingNotiControl()) return;
        Kick(goblin, hitPoint, user =>
        {
            user.skillHandler.CreateHitEffect(goblin, user.CurrentSkillSpec!);
            user.skillHandler.CreateHitSound(Game.SoundControl.Owner.Position, user.CurrentSkillSpec!, isCritical: false);
            BombGoblinActorControl.CheckFingerCancel(goblin);
        });
    }

    private static void Kick(HeroActor enemy, Vector3 hitPoint, Action<HeroActor> strike)
    {
        HeroActor user = Game.User!.Actor!;
        LevelData level = enemy.ContainingLevel!;
        Vector3 hidingPlace = user.Position;
        user.TargetChange(enemy);
        user.SetContainingLevel(level);
        user.SetPosition(Game.CameraManager.GetCurrentViewCamera().Owner.Position with { Y = level.LvRendering!.Owner.Position.Y });
        GaugeOf(enemy)!.Use();
        user.skillHandler.SetFingerKickHitPosition(hitPoint);
        strike(user);

        // A slain monster stays as long as anybody aims at it.
        user.TargetChange(null);
        user.SetPosition(hidingPlace);
        user.RemoveContainingLevel();
    }
}
