/*
 * Lays tap-taking copies of one hidden sample over several controls, so that each tap reaches its
 * own callback. Build makes the sample, AddClickConverter clones it for each control, and
 * ConverterList keeps the copies until Clear.
 */
namespace Quillmoor;

/// <summary>Takes the taps of several controls, without pointing at them.</summary>
public sealed class UiWinTutorialClickConverterManager : SceneComponent
{
    /// <summary>What every converter is copied from.</summary>
    public UiWinTutorialClickConverter Sample;

    public List<UiWinTutorialClickConverter> ConverterList { get; } = [];

    public static SceneObject Build(out UiWinTutorialClickConverterManager manager)
    {
        manager = new();
        return new SceneObject("Converters") { manager, UiWinTutorialClickConverter.Build(out manager.Sample).Hidden() };
    }

    public void AddClickConverter(SceneObject target, ColliderTransform measure, Action callback)
    {
        SceneObject copy = Sample.Owner.Clone(Owner);
        copy.Name = target.Name;
        copy.Position = measure.Place;
        copy.LocalScale = Vector3.One;
        // The sample is built hidden, so its copy must be switched on.
        copy.Active = true;
        UiWinTutorialClickConverter converter = copy.Get<UiWinTutorialClickConverter>()!;
        converter.Init(target, measure, callback);
        ConverterList.Add(converter);
    }

    public void Clear()
    {
        // Takes down the whole copies; emptying the list then keeps a second call from destroying
        // them again.
        ConverterList.ForEach(converter => converter.Owner.Destroy());
        ConverterList.Clear();
    }
}
