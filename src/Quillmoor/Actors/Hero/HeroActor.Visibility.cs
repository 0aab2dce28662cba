/*
 * Switches a body's mesh, held prop, effects, shadow and relic together as it goes out of view and
 * comes back, and destroys what is attached to it. DisableMesh__TEST and EnableMeshes__TEST are
 * the two counterparts, so whatever one turns off the other has to restore. HeroData may be null
 * here, as for a body shown in a window.
 */
namespace Quillmoor;

// Hiding and showing the body, and all that hangs on it.
public sealed partial class HeroActor
{
    /// <summary>A mere target: it stays off when its level comes into view.</summary>
    public bool IsNeverDrawn { get; set; }

    public SceneObject? SleepEffect;
    public SceneObject? AuraEffect;

    public override void RemoveAllProps()
    {
        DestroyHoldingProp();
        // The relic is reached through HeroData, not through the body.
        HeroData?.DestroyRelic();
    }

    public override void HideAllEffects() => SleepEffect?.Active = false;

    public override void RevealAllEffects() => SleepEffect?.Active = true;

    public override void DestroyAllEffects() => DestroySleepEffect();

    /// <summary>In a fight, a body can be hit even while nobody looks.</summary>
    public override void DisableMesh__TEST()
    {
        base.DisableMesh__TEST();
        HoldingProp?.TurnOffRendering();
        HideAllEffects();
        TurnOffAdditionalEffects();
        ShowRelic(isVisible: false);
        if (ContainingLevel is { IsInnLevel: true }) actionControl.boxConnector.TurnOffHitBox();
        actionControl.boxConnector.ShadowObject?.Active = false;
    }

    /// <summary>Of a dead body only the relic shows.</summary>
    public override void EnableMeshes__TEST()
    {
        if (IsTurnOffBySectionClear__TEMP || IsNeverDrawn) return;
        // Comes before the check for death, so a dead body gets its hit boxes back as well.
        actionControl.boxConnector.TurnOnHitBox();
        if (!AmIAlive)
        {
            ShowRelic(isVisible: true);
            return;
        }

        base.EnableMeshes__TEST();
        HoldingProp?.TurnOnRendering();
        RevealAllEffects();
        TurnOnAdditionalEffects();
        actionControl.boxConnector.ShadowObject?.Active = true;
    }

    /// <summary>
    /// RemoveIfSlainMonster calls this just before it destroys the owner.
    /// </summary>
    public void DestroyAllAttachments()
    {
        RemoveAllProps();
        DestroyAllEffects();
        InnHeadEvent.ClearAll();
        HeroData?.DestroyDamageTexts();
    }

    public void DestroySleepEffect()
    {
        SleepEffect?.DestroyNow();
        // Forgotten at once, so that later hiding or revealing does not touch a destroyed object.
        SleepEffect = null;
    }

    public void DestroyAuraEffect()
    {
        AuraEffect?.DestroyNow();
        AuraEffect = null;
    }

    public void TurnOffAdditionalEffects()
    {
        if (this.Exists()) EffectManager?.AdditionalEffectManager.Hide();
    }

    public void TurnOnAdditionalEffects()
    {
        if (this.Exists()) EffectManager?.AdditionalEffectManager.Show();
    }

    private void ShowRelic(bool isVisible)
    {
        if (HeroData?.Relic is not { } relic || !relic.Exists()) return;
        // Only the meshes are switched; the relic itself stays in the level.
        foreach (MeshBody mesh in relic.Owner.FindAll<MeshBody>()) mesh.Visible = isVisible;
    }
}
