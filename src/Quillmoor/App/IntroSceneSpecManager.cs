/*
 * Takes the whole list of intro scene specs from the loader once, on construction, and keeps it.
 */
namespace Quillmoor;

public sealed class IntroSceneSpecManager(ISpecLoader<IntroSceneSpec> loader)
{
    public List<IntroSceneSpec> SpecList { get; } = loader.GetAllSpecList();
}
