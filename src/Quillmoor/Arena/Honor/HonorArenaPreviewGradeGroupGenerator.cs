namespace Quillmoor;

/// <summary>A place that makes its banner by itself.</summary>
public sealed class HonorArenaPreviewGradeGroupGenerator : SceneComponent
{
    private HonorArenaPreviewGradeGroup? group;

    public static SceneObject Build(HeroGrade grade, out HonorArenaPreviewGradeGroupGenerator place)
    {
        place = new();
        return Kit.Box($"{grade}", HonorArenaPreviewGradeGroup.Width, HonorArenaPreviewGradeGroup.Height).With(place);
    }

    public HonorArenaPreviewGradeGroup GetGrouop() =>
        group ??= Templates.Create<HonorArenaPreviewGradeGroup>(HonorArenaPreviewGradeGroup.Template, Owner)!;

    protected override void Created() => GetGrouop();
}
