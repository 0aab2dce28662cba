namespace Quillmoor;

/// <summary>Makes bodies and props from their templates, and gives back what those have loaded.</summary>
public sealed class ActorControl : SceneComponent
{
    private const string TemplateAsset = "Set", NearTemplateAsset = "NearSet";

    /// <summary>The body waits out of sight and is not yet initialised. Throws when its template is missing.</summary>
    /// <param name="isCloseUp">Takes the fine mesh, whatever the machine can afford for a whole inn.</param>
    public IEnumerator<Wait> CreateActor(string actorName, ActorContainer container, bool isCloseUp = false)
    {
        if (Game.HeroActorSpec.FindByName(actorName) is not { } spec)
        {
            LoggerQM.Error($"액터 생성 중. 히어로 액터 스펙에 {actorName}이 없습니다. 데이터 오류");
            yield break;
        }

        PrefabContainer loaded = new();
        string asset = isCloseUp ? NearTemplateAsset : TemplateAsset;
        yield return Wait.For(Game.PrefabResourceManager.GetPrefab<Func<SceneObject>>(spec.PrefabName, asset, loaded));
        if (loaded.Prefab is not Func<SceneObject> layout)
            throw new InvalidOperationException($"No such hero actor in assetbundle[{spec.PrefabName}]");

        SceneObject? body = null;
        try
        {
            body = Scene.Build(() => HeroActorTemplate.AddComponents(layout()));
            body.Position = ClientConstants.CameraInvisiblePosition;
            HeroActor actor = body.Get<HeroActor>()!;
            yield return Wait.For(RestoreMaterials(body));
            actor.HeroActorSpec = spec;
            yield return Wait.For(InitializeAnimation(actor));
            container.Set(actor);
        }
        finally
        {
            if (container.Actor is null)
            {
                body?.Destroy();
                if (GameInstance.Exists) UnloadPrefabs(spec.PrefabName);
            }
        }
    }

    /// <summary>Null without a template. The caller gives the prop its row and initialises it.</summary>
    public PropActor? CreateProp(string propName)
    {
        string path = $"{ClientConstants.PropModelLoadPath}{propName}/{TemplateAsset}";
        return Templates.Create(path) is { } prop ? PropActor.Attach(prop) : null;
    }

    /// <summary>Gives every mesh that names a material that material.</summary>
    public IEnumerator<Wait> RestoreMaterials(SceneObject obj)
    {
        foreach (MeshBody mesh in obj.FindAll<MeshBody>(inactive: true))
        {
            if (mesh.Owner.Get<StringContainer>() is not { } name) continue;
            MaterialContainer loaded = new();
            yield return Wait.For(Game.MaterialResourceManager.GetMaterial(loaded, name.MainInfoString));
            mesh.SharedMaterial = loaded.Material;
        }
    }

    /// <summary>A template without clips borrows those of the one that it is a variant of.</summary>
    public IEnumerator<Wait> InitializeAnimation(HeroActor actor)
    {
        ClipPlayer player = actor.actionControl.Animation ??= actor.Owner.Add<ClipPlayer>();
        if (!player.ClipNames.Any() && Game.HeroActorPrefabSpec.FindByName(actor.HeroActorSpec.PrefabName) is { } template)
        {
            List<Clip> clips = [];
            yield return Wait.For(Game.AnimResourceManager.GetAnimations(template.VariantFrom, clips));
            clips.ForEach(player.Add);
        }

        actor.actionControl.DefaultClip = HeroAnimationType.STAND_01.ClipName();
        yield return Wait.Frame;
    }

    public void UnloadPrefabs(string name) => Game.PrefabResourceManager.UnloadPrefab(name);

    public void UnloadMaterials(SceneObject obj)
    {
        foreach (MeshBody mesh in obj.FindAll<MeshBody>(inactive: true))
            if (mesh.Owner.Get<StringContainer>() is { } name) Game.MaterialResourceManager.UnloadMaterial(name.MainInfoString);
    }

    public void UnloadAnimations(string name) => Game.AnimResourceManager.UnloadAnimation(name);
}
