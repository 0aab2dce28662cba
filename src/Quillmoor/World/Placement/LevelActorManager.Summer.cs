namespace Quillmoor;

// The house dresses up when the summer event begins, and takes it off when that ends, with everybody in it.
public sealed partial class LevelActorManager
{
    /// <summary>After the events have changed.</summary>
    public void FollowSummer()
    {
        foreach (LevelData level in Game.PlayerData.LevelManager.LevelIdMap.Values.Where(level => level.IsInnLevel && level.LvRendering is not null))
        {
            AddOrChangeLevelSignDeco(level);
            if (level.LvRendering!.Dress != level.Spec.AssetNameOfEvent) Run(Redecorate(level, level.Spec.AssetNameOfEvent));
        }

        if (MainUiConnector.Instance.CurrentView == ScreenType.Inn) Game.SoundControl.bgmManager.PlayBGM(BGMType.Inn);
    }

    private IEnumerator<Wait> Redecorate(LevelData level, string asset)
    {
        AssetResource template = new();
        yield return Wait.For(LoadTemplate(level, asset, template));
        if (template.Asset is not Func<SceneObject> layout) yield break;
        SceneObject other = Scene.Build(layout);
        other.Active = false;
        Task painting = LevelActor.PaintWalls(other);
        yield return Wait.Until(() => painting.IsCompleted);
        if (level.LvRendering is { } scenery && scenery.Exists()) scenery.DressAs(asset, other);
        other.Destroy();
        Game.PrefabResourceManager.UnloadPrefab(asset);
    }
}
