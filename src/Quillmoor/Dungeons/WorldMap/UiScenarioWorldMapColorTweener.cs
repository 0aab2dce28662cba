namespace Quillmoor;

/// <summary>Fades the picture of the honor world in and out over that of the normal one.</summary>
public sealed class UiScenarioWorldMapColorTweener : SceneComponent
{
    public const float TweenDuration = 1;

    private static readonly Color NormalColor = Color.White.WithAlpha(0), HonorColor = Color.White;

    public UITexture NormalWorldTexture, WorldMapTexture;
    private Tween? tween;

    public bool IsColorTweenerFinished => tween is not { IsDone: false };

    /// <summary>Ahead of the first swipe, which would stutter otherwise.</summary>
    public void LoadPictures()
    {
        Game.TextureResourceManager.SetTexture(NormalWorldTexture, "worldmap");
        Game.TextureResourceManager.SetTexture(WorldMapTexture, "worldmap_honor");
    }

    public void TweenTo(bool isHonor)
    {
        JumpTo(!isHonor);
        NormalWorldTexture.Owner.Active = WorldMapTexture.Owner.Active = true;
        tween = Tween.Paint(WorldMapTexture, isHonor ? HonorColor : NormalColor, TweenDuration, Clock.Real).Then(() => JumpTo(isHonor));
    }

    /// <summary>At rest, only one of the two pictures is drawn.</summary>
    public void JumpTo(bool isHonor)
    {
        StopTween();
        WorldMapTexture.Color = isHonor ? HonorColor : NormalColor;
        WorldMapTexture.Owner.Active = isHonor;
        NormalWorldTexture.Owner.Active = !isHonor;
    }

    public void StopTween()
    {
        tween?.Kill();
        tween = null;
    }
}
