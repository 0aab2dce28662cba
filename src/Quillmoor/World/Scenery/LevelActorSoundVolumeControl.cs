namespace Quillmoor;

/// <summary>The sounds of one level. So far these are what its toys and its sign answer to a tap.</summary>
[Awaits("Level sounds")]
public sealed class LevelActorSoundVolumeControl
{
    private readonly Dictionary<PickingHitBox.PickingObjectType, SoundSource> pickingSounds = [];
    private SceneObject sources;

    public IEnumerator<Wait> Init(LevelActor actor)
    {
        GameInstance game = GameInstance.Instance;
        sources = new("EffectSound", actor.Owner);
        foreach (LevelPickingSoundSpec row in game.LevelPickingSoundSpecManager.SpecList)
        {
            if (row.LevelName != actor.LvData?.Spec.UniqueName) continue;
            EffectSoundSourceContainer loaded = new();
            yield return Wait.For(game.SoundControl.effectSoundManager.InitEffectSoundSource(sources, row.SoundName, loaded));
            if (loaded.EffectSoundSource is { } source) pickingSounds[(PickingHitBox.PickingObjectType)row.Type] = source;
        }
    }

    public void PlayOnce(SoundClip? clip, Vector3 position)
    {
        if (GameInstance.Instance.SoundControl.effectSoundManager.InitEffectSoundSource(sources, clip) is not { } source) return;
        source.PlayMusicOneShotAt(position);
        source.Owner.Destroy();
    }

    public SoundSource? FindPickingSound(PickingHitBox.PickingObjectType type) => pickingSounds.GetValueOrDefault(type);
}
