namespace Quillmoor;

/// <summary>Anybody and anything that stands, moves or plays clips in a level: heroes, monsters, townsfolk and props.</summary>
public abstract class Actor : SceneComponent
{
    /// <summary>The objects whose meshes are hidden with the level.</summary>
    public List<SceneObject> BaseModelObjects = [];

    /// <summary>The low half of the hero's id.</summary>
    public int instanceID;

    /// <summary>Keeps the body hidden, whatever its level does.</summary>
    public bool IsTurnOffBySectionClear__TEMP;
    public InnHeadEvent InnHeadEvent;
    public CombatHeadEvent CombatHeadEvent;
    public bool DevMeshIsEnabled;

    public ActorMaterialControl MaterialControl { get; } = new();

    public ActorStatus Status => field ??= new(this);

    public LevelData? ContainingLevel { get; private set; }

    public bool IsRemoving { get; private set; }

    /// <summary>Zero for a body that is gone.</summary>
    public Vector3 Position => this.Exists() ? Owner.Position : default;

    /// <summary>Zero for a body that is gone.</summary>
    public Vector3 Forward => this.Exists() ? Owner.Forward : default;

    public bool IsContainingLevelVisible => ContainingLevel is { Status.IsLevelRendered: true };

    public void InitBase()
    {
        InnHeadEvent = new(this);
        CombatHeadEvent = new(this);
        MaterialControl.Init(this);
    }

    public void SetContainingLevel(LevelData? level)
    {
        if (level != ContainingLevel && this.Exists()) Owner.Aside = default;
        ContainingLevel = level;
    }

    public void RemoveContainingLevel() => SetContainingLevel(null);

    public void SetIsRemoving() => IsRemoving = true;

    public void SetPosition(Vector3 pos)
    {
        if (this.Exists()) Owner.Position = pos;
    }

    public void DisablePicking() => Status.SetIsPickable(false);

    public void EnablePicking() => Status.SetIsPickable(true);

    public void TurnOffRendering()
    {
        DisableMesh__TEST();
        DisableSoundSource();
    }

    public void TurnOnRendering()
    {
        EnableMeshes__TEST();
        EnableSoundSource();
    }

    public virtual void RemoveAllProps() { }

    public virtual void HideAllEffects() { }

    public virtual void RevealAllEffects() { }

    public virtual void DestroyAllEffects() { }

    public virtual void DisableMesh__TEST() => ShowMeshes(isVisible: false);

    public virtual void EnableMeshes__TEST() => ShowMeshes(isVisible: true);

    public virtual void DisableSoundSource() { }

    public virtual void EnableSoundSource() { }

    public virtual void Destroy() { }

    /// <summary>Each frame, after the status has advanced; it still carries the mark of all changes since the last frame.</summary>
    protected virtual void UpdateChild() { }

    protected override void EachFrame()
    {
        Status.Update();
        UpdateChild();
        Status.IsDirty = false;
    }

    private void ShowMeshes(bool isVisible)
    {
        if (!this.Exists()) return;
        foreach (SceneObject model in BaseModelObjects)
        {
            if (!model.Exists() || model.Get<MeshBody>() is not { } mesh) continue;
            mesh.Visible = isVisible;
            DevMeshIsEnabled = isVisible;
        }
    }
}
