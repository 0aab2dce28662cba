/*
 * Reserves a box of a grade banner's size in a layout and creates the banner inside it from its
 * template, reachable through GetGrouop.
 */
namespace Quillmoor;

public sealed class HonorArenaPreviewGradeGroupGenerator()
    : TemplatePlace<HonorArenaPreviewGradeGroup>(HonorArenaPreviewGradeGroup.Template)
{
    public static SceneObject Build(HeroGrade grade, out HonorArenaPreviewGradeGroupGenerator place) =>
        Kit.Box($"{grade}", HonorArenaPreviewGradeGroup.Width, HonorArenaPreviewGradeGroup.Height).With(place = new());

    public HonorArenaPreviewGradeGroup GetGrouop() => Part;
}
