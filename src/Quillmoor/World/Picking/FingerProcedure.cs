namespace Quillmoor;

/// <summary>What a tap in the inn meets.</summary>
[Awaits("Inn world")]
public static class FingerProcedure
{
    /// <param name="hits">Near to far.</param>
    public static void CheckInnClick(List<Hit> hits)
    {
        foreach (Hit hit in hits)
        {
            if (hit.Collider.Owner.Get<PickingHitBox>() is not { AttachedLevelActor: { } level } box) continue;
            level.OnPickingBoxHit(box, hits[^1].Point);
            return;
        }
    }
}
