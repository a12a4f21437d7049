// The frame loop and the stores are static, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
