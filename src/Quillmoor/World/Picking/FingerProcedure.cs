namespace Quillmoor;

/// <summary>What a tap in the inn meets, and how that answers.</summary>
public static class FingerProcedure
{
    private const float OutlineSeconds = .4f, OutlineThickness = .05f;

    /// <summary>The one member of the staff who flinches without leaving its pose.</summary>
    private const string BlendingNpc = "NPCPCArm_96";

    private static readonly Color OutlineColor = new(1, 0, 0);

    /// <param name="hits">Near to far. Scenery is told the point of the last one.</param>
    public static void CheckInnClick(List<Hit> hits)
    {
        if (GetPickingType(hits) is { } targetBox) PickingByCase(targetBox, hits[^1].Point);
    }

    /// <summary>The nearest box that takes taps. A finger goes through nobles, and through all guests while a room is to be fixed.</summary>
    public static PickingHitBox? GetPickingType(List<Hit> hits)
    {
        bool isFixing = MainTopPanel.Instance?.EmergencyController.NeedsTaps(PubEmergencyRequestMissionType.FixRoom) == true;
        foreach (Hit hit in hits)
        {
            if (hit.Collider.Owner.Get<PickingHitBox>() is not { } box) continue;
            if (isFixing && box.Type == PickingObjectType.HeroActor) continue;
            if (box.AttachedActor is { Status.IsPickable: false } or { HeroData: null or { FoeType: ActorFoeType.Noblesse } }) continue;
            if (box.AttachedPropActor is not { Status.IsPickable: false }) return box;
        }

        return null;
    }

    public static void PickingByCase(PickingHitBox targetBox, Vector3 hitPosition)
    {
        switch (targetBox.Type)
        {
            case PickingObjectType.HeroActor:
                if (targetBox.AttachedActor is { } body) PickBody(body);
                break;
            case PickingObjectType.PropActor:
                if (targetBox.AttachedPropActor is { Status.IsPickable: true } prop) prop.OnPickingBoxHit(targetBox);
                break;
            default:
                targetBox.AttachedLevelActor?.OnPickingBoxHit(targetBox, hitPosition);
                break;
        }
    }

    public static void ShowPickingOutline(HeroActor actor) =>
        actor.MaterialControl.OutlineControl.ShowPickingOutlineWithDuration(OutlineColor, OutlineSeconds, OutlineThickness);

    /// <summary>A sound, a flinch and a word.</summary>
    public static void PickingHeroActorBehavior(HeroActor actor)
    {
        CreatePickingSound(actor);
        HeroSpec spec = actor.HeroData.HeroSpec;
        actor.actionControl.StartPickingAnimation(blend: spec.BaseFoeType != ActorFoeType.NPC || spec.UniqueName == BlendingNpc);
        int eventIndex = Game.SpeechGenerator.CheckSpeechOnStartingEvent(actor, SpeechType.Picking);
        Game.SpeechGenerator.CheckSpeechOnTerminatingEvent(actor, SpeechType.Picking, eventIndex);
    }

    /// <summary>A tap sounds like the first skill of the player's own body, which stands in the target's level for that moment.</summary>
    public static void CreatePickingSound(HeroActor target)
    {
        if (Game.User is not { Actor: { } finger, HeroSkill.ActiveSkills: [{ } skill, ..] }) return;
        finger.SetContainingLevel(target.ContainingLevel);
        finger.soundControl.HitSound(Game.SoundControl.Owner.Position, skill, isCriticalHit: false);
        finger.RemoveContainingLevel();
    }

    private static void PickBody(HeroActor body)
    {
        HeroData hero = body.HeroData;
        bool isCitizen = hero.FoeType == ActorFoeType.Citizen;
        if (!isCitizen && body.ContainingLevel is { IsLevelForCombat: true }) return;
        ShowPickingOutline(body);
        bool isStaff = !isCitizen && !hero.IsHired && hero.HeroSpec.BaseFoeType == ActorFoeType.NPC;
        if (!isStaff) body.UserClickEvent?.Invoke();
        PickingHeroActorBehavior(body);
    }
}
