namespace Quillmoor;

public sealed class BuildLocalizingSpecManager() : SpecTable<BuildLocalizingSpec>("BuildLocalizingSpec_Hero");
