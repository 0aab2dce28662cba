namespace Quillmoor;

public partial class LevelActor
{
    private const string LamplightName = "Lamplight";

    private readonly List<Effect> ownEffects = [];
    private bool? isRendered;
    private bool isMeshShown = true;

    /// <summary>What there is of walls, furniture and moving parts.</summary>
    public List<SceneObject> BaseModelObjects { get; } = [];

    /// <summary>Until <see cref="LightLamps"/>.</summary>
    public bool LampsAreOut { get; private set; }

    /// <summary>The edge of the ground above a level that lies below it.</summary>
    public SceneObject? TopFrameObject { get; set; }

    /// <summary>Effects and things that come into view and go with the level.</summary>
    public List<SceneObject> RenderedProps { get; } = [];

    public void TurnOnRendering() => SetRendering(true);

    public void TurnOffRendering() => SetRendering(false);

    /// <summary>Has the meshes that a late template has put off made by a worker.</summary>
    public Task Paint()
    {
        List<MeshBody> bodies = [.. BaseModelObjects.Select(part => part.Get<MeshBody>()).OfType<MeshBody>()];
        return Workers.Run(() => bodies.ForEach(body => _ = body.Mesh));
    }

    /// <summary>The lit meshes are the late ones of all bodies.</summary>
    public Task PaintLit()
    {
        List<Lazy<Mesh>> meshes = [.. BaseModelObjects.Select(part => part.Get<MeshBody>()?.LateMesh).OfType<Lazy<Mesh>>()];
        return Workers.Run(() => meshes.ForEach(mesh => _ = mesh.Value));
    }

    public static Task PaintWalls(SceneObject template)
    {
        MeshBody walls = WallsOf(template);
        return Workers.Run(() => _ = walls.Mesh);
    }

    /// <summary>Takes over the walls, and what hangs on them, of another template of the same room.</summary>
    public void DressAs(string asset, SceneObject template)
    {
        Dress = asset;
        MeshBody shown = WallsOf(Owner), other = WallsOf(template);
        (shown.Mesh, shown.LateMesh) = (other.Mesh, other.LateMesh);
    }

    public void LightLamps()
    {
        if (!LampsAreOut) return;
        LampsAreOut = false;
        foreach (SceneObject part in BaseModelObjects) part.Get<MeshBody>()?.Mesh = null;
        foreach (SceneObject light in Owner.Children.Where(part => part.Name == LamplightName).ToList())
        {
            light.Active = true;
            AddOwnEffect(light.Get<Effect>()!);
        }
    }

    public void AddRenderedProp(SceneObject obj)
    {
        if (LvData is { Status.IsLevelRendered: false }) obj.Active = false;
        RenderedProps.Add(obj);
    }

    public void RemoveRenderedProp(SceneObject obj) => RenderedProps.Remove(obj);

    /// <summary>A level that is hidden stays so, in view or not, until its meshes are shown again.</summary>
    public void ShowMesh() => SetMesh(true);

    public void HideMesh() => SetMesh(false);

    /// <summary>An effect that is a part of the level's picture: it comes and goes with that.</summary>
    protected void AddOwnEffect(Effect effect)
    {
        effect.Enabled = isMeshShown;
        ownEffects.Add(effect);
        AddRenderedProp(effect.Owner);
    }

    private static MeshBody WallsOf(SceneObject template) => template.Child("Model")!.Get<MeshBody>()!;

    private void SetMesh(bool isShown)
    {
        isMeshShown = isShown;
        foreach (SceneObject part in BaseModelObjects) part.Get<MeshBody>()?.Enabled = isShown;
        foreach (Effect effect in ownEffects) effect.Enabled = isShown;
    }

    private void SetRendering(bool isOn)
    {
        foreach (SceneObject part in BaseModelObjects) part.Get<MeshBody>()?.Visible = isOn;
        TopFrameObject?.Get<MeshBody>()?.Visible = isOn;
        if (isRendered == isOn) return;
        isRendered = isOn;
        PlayIdleAnimation(isOn);
        CheckRenderedProps(isOn);
    }

    private void CheckRenderedProps(bool isOn)
    {
        RenderedProps.RemoveAll(prop => !prop.Exists());
        foreach (SceneObject prop in RenderedProps)
        {
            prop.Active = isOn;
            prop.Get<Actor>()?.InnHeadEvent.SetVisibility(isOn);
        }
    }
}
