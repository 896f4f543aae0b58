// The engine's scenes, clock and assets are one set for the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
